import { useEffect, useState } from 'react'
import { getClientInfo } from '@/core/config/clientInfo'
import { useTheme } from '@/theme/useTheme'
import { P } from '@/ui/texts/Typography'

/** The app's version and build, for whoever asks support for help. */
export function VersionLine() {
  const { constants } = useTheme()
  const [line, setLine] = useState('')

  useEffect(() => {
    void getClientInfo().then(({ version, buildNumber }) => {
      const isPage = buildNumber === 'unknown' // only an installed app has one
      setLine(isPage ? version : `${version} (${buildNumber})`)
    })
  }, [])

  return (
    <P fontSize={12} color="MIST30" top={20} bottom={20} left={constants.containerPadding}>
      {line}
    </P>
  )
}
