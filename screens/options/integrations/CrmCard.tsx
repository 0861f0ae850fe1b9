import { Image, Pressable } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { getExchangeUrl } from '@/core/exchange/address'
import type { Crm } from '@/core/requests/settings'
import { useDomain } from '@/core/store/useDomain'
import { backendTexts } from '@/texts/backendTexts'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ShadowedContainer } from '@/ui/pages/Layout'
import { P } from '@/ui/texts/Typography'

/** The company's own program, which talks to the exchange itself. */
const OWN = 'api'

/** A connected system: its logo, else its title, and what the exchange says of it. */
export function CrmCard({ system: { n = '', t } }: { system: Crm }) {
  const texts = useTexts()
  const { colorScheme, constants } = useTheme()
  const domain = useDomain()
  const isOwn = n === OWN
  const hasLogo = !!n && !isOwn
  const file = `${n}${colorScheme === 'dark' ? '_dark' : ''}.png`
  const text = isOwn ? texts.API_MY_CRM : backendTexts[`${n.toUpperCase()}_CRM`]

  return (
    <ShadowedContainer marginBottom={constants.containerPadding} style={{ padding: constants.containerPadding }}>
      <Pressable
        tabIndex={-1}
        testID={`crm_${n}`}
        onPress={() => analyticsEvent('click_crm_logo', 'name', hasLogo ? n : t)}
      >
        {hasLogo ? (
          <Image
            alt={n}
            aria-label={n}
            source={{ uri: getExchangeUrl(domain, `/media/mobile/images/${encodeURIComponent(file)}`) }}
            resizeMode="contain"
            style={logo}
          />
        ) : (
          <P bold fontSize={20} lineHeight={28}>
            {t}
          </P>
        )}
      </Pressable>
      {text ? (
        <P fontSize={12} lineHeight={16} color="MIST30" top={10}>
          {text}
        </P>
      ) : null}
    </ShadowedContainer>
  )
}

const logo = { width: 130, height: 30 }
