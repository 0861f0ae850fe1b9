import { useCallback, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { getAvatar } from '@/core/exchange/accountAddress'
import { useDomain } from '@/core/store/useDomain'
import type { LocalFile } from '@/platform/files/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { iconAvatarName } from '@/ui/icons/iconAvatarName'
import { IconBLK } from '@/ui/icons/IconBLK'
import { RoundImage, type RoundImageProps } from '@/ui/icons/RoundImage'
import { useScreenSize } from '@/ui/useScreenSize'
import { usePhotoChoice } from './usePhotoChoice'

/** A picture of this device in place of the one on the exchange; null for none at all. */
export type AvatarPicture = LocalFile | null | undefined

interface AvatarImageProps {
  /** Login without the domain. */
  user: string
  name?: string
  indicator?: RoundImageProps['indicator']
  newImage?: AvatarPicture
  /** Called when the picture itself is pressed. */
  log?: () => void
  /** Lets the user choose another picture, or none; the caller keeps it. */
  saveImage?: (picture: LocalFile | null) => void
}

/** The big round picture of an employee. */
export function AvatarImage({ user, name, indicator, newImage, log, saveImage }: AvatarImageProps) {
  const styles = useStyles(makeStyles)
  const domain = useDomain()
  const size = useScreenSize().width / 3
  const [hasPicture, setHasPicture] = useState<boolean>()
  const isOwnPicture = newImage === undefined
  const learn = useCallback((found: boolean) => isOwnPicture && setHasPicture(found), [isOwnPicture])

  const image = { size, name, indicator, isBigIndicator: true }
  return (
    <View style={styles.place}>
      <Pressable testID="avatar" accessible={false} tabIndex={-1} onPress={log} style={{ width: size, height: size }}>
        {newImage === null ? (
          <IconBLK name={iconAvatarName(name)} size={size} />
        ) : (
          <RoundImage
            {...image}
            src={newImage?.uri ?? getAvatar(user, domain)}
            noLocalCashe
            isLoaderIndicator
            onLoad={learn}
          />
        )}
        {saveImage && hasPicture !== undefined && (
          <EditButton
            hasPicture={hasPicture}
            saveImage={picture => {
              if (picture) setHasPicture(true)
              saveImage(picture)
            }}
          />
        )}
      </Pressable>
    </View>
  )
}

interface EditButtonProps {
  hasPicture: boolean
  saveImage: (picture: LocalFile | null) => void
}

function EditButton(props: EditButtonProps) {
  const texts = useTexts()
  const { active, ...styles } = useStyles(makeStyles)
  const { isOpen, start } = usePhotoChoice(props)
  return (
    <Pressable
      role="button"
      aria-label={texts.PERMISSIONS_DENY_TITLE}
      testID="edit_photo"
      onPress={start}
      style={[styles.edit, isOpen && active]}
    >
      <IconBLK name="edit" size={30} color={isOpen ? styles.activeIcon.color : undefined} />
    </Pressable>
  )
}

const makeStyles = ({ AvatarImage: theme }: Theme) =>
  StyleSheet.create({
    place: { alignItems: 'center', marginTop: theme.marginTop },
    edit: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: 40,
      height: 40,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.backgroundColor,
      ...theme.shadow,
    },
    active: { backgroundColor: theme.backgroundColorActive },
    activeIcon: { color: theme.iconColorActive },
  })
