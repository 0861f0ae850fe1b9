import { memo, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/platform/picture'
import type { PictureProps } from '@/platform/picture/types'
import { useTheme } from '@/theme/useTheme'
import { iconAvatarName } from './iconAvatarName'
import { IconBLK } from './IconBLK'
import { lookUpPicture, pictureRound, rememberedPicture, watchPictures, type PictureAddress } from './ImageHelper'
import { Spinner } from './Spinner'

/** Letters are drawn bolder in small circles. */
const SMALL = 50

export interface RoundImageProps {
  /** A local picture, or the address of an employee's avatar. */
  src: string
  size?: number
  /** Its first character picks the letter shown while there is no picture. */
  name?: string
  /** Told whether the exchange holds a picture. */
  onLoad?: (found: boolean) => void
  /** Always ask the exchange, whatever is remembered. */
  noLocalCashe?: boolean
  indicator?: 'active' | 'disabled'
  isBigIndicator?: boolean
  /** A spinner in place of the letter until the exchange has answered. */
  isLoaderIndicator?: boolean
}

/** The round picture of an employee. */
export const RoundImage = memo(function RoundImage({
  src,
  size = 36,
  name,
  onLoad,
  noLocalCashe = false,
  indicator,
  isBigIndicator,
  isLoaderIndicator,
}: RoundImageProps) {
  const { colors } = useTheme()
  const answer = usePicture(src, noLocalCashe)
  const [broken, setBroken] = useState<typeof answer>()
  const { picture } = answer
  const circle = { width: size, height: size, borderRadius: size / 2 }
  const hasRemotePicture = isRemote(src) && Boolean(picture)

  useEffect(() => void onLoad?.(hasRemotePicture), [hasRemotePicture, onLoad])

  if (picture === undefined && isLoaderIndicator) {
    return (
      <View style={[styles.centre, circle]}>
        <Spinner size="large" color={colors.MIST5} />
      </View>
    )
  }

  const letter = <IconBLK name={iconAvatarName(name, size < SMALL)} size={size} />
  return (
    <View style={circle}>
      {picture && broken !== answer ? (
        <ComingPicture key={picture} source={picture} style={circle} onError={() => setBroken(answer)}>
          {letter}
        </ComingPicture>
      ) : (
        letter
      )}
      {indicator && <SipIndicator avatarSize={size} isActive={indicator === 'active'} isBig={isBigIndicator} />}
    </View>
  )
})

interface ComingPictureProps extends Pick<PictureProps, 'source' | 'style' | 'onError'> {
  /** Stays until the picture is there, and goes then: the picture may be transparent. */
  children: ReactNode
}

function ComingPicture({ children, style, ...picture }: ComingPictureProps) {
  const [isThere, setIsThere] = useState(false)
  return (
    <>
      {!isThere && children}
      <Picture {...picture} style={{ ...style, position: 'absolute' }} onLoad={() => setIsThere(true)} />
    </>
  )
}

/** Anything else is a file of this device: a picture just taken has an address like "blob:http://…". */
const isRemote = (src: string) => /^https?:\/\//i.test(src)

/** The picture to show; undefined until the exchange has answered. Another `src` starts anew. */
function usePicture(src: string, askAlways: boolean) {
  const attempt = useSyncExternalStore(watchPictures, pictureRound, pictureRound)
  /** `shown` stays while nothing newer is known. */
  const start = (shown?: PictureAddress): Answer => {
    if (!isRemote(src)) return { src, attempt, picture: src || null }
    const known = askAlways ? undefined : rememberedPicture(src)
    return { src, attempt, picture: known === undefined ? shown : known }
  }
  const [answer, setAnswer] = useState(() => start())
  if (answer.src !== src) setAnswer(start())
  else if (answer.attempt !== attempt) setAnswer(start(answer.picture))

  useEffect(() => {
    if (!isRemote(src) || (!askAlways && rememberedPicture(src) !== undefined)) return
    return lookUpPicture(src, picture =>
      // Without an answer the picture already shown stays.
      setAnswer(old => ({ src, attempt, picture: picture === undefined ? (old.picture ?? null) : picture })),
    )
  }, [src, askAlways, attempt])

  return answer
}

interface Answer {
  src: string
  attempt: number
  picture: PictureAddress | undefined
}

interface SipIndicatorProps {
  avatarSize: number
  isActive: boolean
  isBig?: boolean
}

/** Tells whether the employee's phone is connected. */
function SipIndicator({ avatarSize, isActive, isBig }: SipIndicatorProps) {
  const { colors, SipIndicator: theme } = useTheme()
  const dot = isBig ? theme.sizeBig : theme.size
  const ring = isBig ? theme.backgroundSizeBig : theme.backgroundSize
  const color = isActive ? theme.colorAcive : theme.colorDisabled

  return (
    <>
      <View style={dotStyle(avatarSize, ring, colors.BACKGROUND)} />
      <View style={dotStyle(avatarSize, dot, color)} />
    </>
  )
}

/** Its middle lies on the lower right diagonal, 2.5 inside the avatar's rim. */
function dotStyle(avatarSize: number, size: number, backgroundColor: string) {
  const place = avatarSize / 2 + (avatarSize / 2 - 2.5) * Math.SQRT1_2 - size / 2
  return {
    position: 'absolute',
    top: place,
    left: place,
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor,
  } as const
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center' } })
