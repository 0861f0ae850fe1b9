import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconBLK } from '@/ui/icons/IconBLK'
import { P } from '@/ui/texts/Typography'
import { useScreenSize } from '@/ui/useScreenSize'
import { getKeyIcon } from '../shared/ivr/keyNames'

const KEY_WIDTH = 40

/** The keys that a caller has pressed to come here. Of a long way only its end is shown. */
export function KeyPath({ title }: { title: string }) {
  const { width } = useScreenSize()
  const most = Math.floor((width * 0.75) / KEY_WIDTH)
  const keys = title.split(' ').filter(word => /^\d$/.test(word))
  return (
    <View role="heading" aria-label={title} accessible style={styles.path}>
      {keys.length >= most && <P>...</P>}
      {keys.slice(-most).map((key, index) => (
        <Fragment key={index}>
          {index > 0 && <P>{'>'}</P>}
          <IconBLK name={getKeyIcon(key)} size={25} />
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ path: { flexDirection: 'row', alignItems: 'center', gap: 2 } })
