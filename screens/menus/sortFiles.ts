import type { MediaFile } from '@/core/requests/media'

const compare = (one: string, other: string) => Number(one > other) - Number(one < other)

/** By name, capital letters first; an entry without one is no file. */
export const sortFiles = (files: readonly MediaFile[]) =>
  files
    .filter(({ fileName }) => fileName)
    .sort((one, other) => compare(one.fileName, other.fileName) || compare(one.storageFileName, other.storageFileName))
