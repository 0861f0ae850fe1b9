import type { MediaFile } from '@/core/requests/media'

const compare = (one: string, other: string) => Number(one > other) - Number(one < other)

/** By name, capital letters first; an entry that lacks one of its names is no file. */
export const sortFiles = (files: readonly MediaFile[]) =>
  files
    .filter(({ fileName, storageFileName }) => fileName && storageFileName)
    .sort((one, other) => compare(one.fileName, other.fileName) || compare(one.storageFileName, other.storageFileName))
