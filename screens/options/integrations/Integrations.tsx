import { useEffect, useEffectEvent, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import { PLAN } from '@/core/config/plans'
import { useAnswer } from '@/core/loading/useAnswer'
import { getCrms, getInfoMoreSettings, type Crm } from '@/core/requests/settings'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { StyledPadding } from '@/ui/pages/Layout'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'
import { PickerContent } from '@/ui/pages/PickerContent'
import { Skeleton } from '@/ui/pages/Skeletons'
import { GradientComponent } from '@/ui/surfaces/GradientComponent'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { CrmCard } from './CrmCard'
import { ServiceOff } from './ServiceOff'

/** The systems for customer relations that the exchange works together with. */
export function Integrations() {
  const texts = useTexts()
  const company = useAnswer(getInfoMoreSettings())
  const list = useAnswer(getCrms())
  const isOn = !!company.data?.srv?.includes('crm')
  const plan = isHarvik() ? company.data?.tariff : undefined
  const active = list.data?.crms.filter(({ a, n, t }) => a && (n || t)) ?? [] // without either there is nothing to show
  const isLoaded = !!company.data?.srv && !!list.data

  useEffect(() => amplitudeEvent(ampEvents.SETTINGS_INTEGRATIONS), [])
  useNewAnswer(company.data, () => {
    if (!isOn) analyticsEvent(isHarvik() && plan !== PLAN.BUSINESS ? 'crm_cant' : 'crm_off')
  })
  useNewAnswer(isLoaded && list.data, () => {
    const state = active.length > 0 ? 'on' : 'on_without_crm'
    analyticsEvent('screen_Integrations', 'state', isOn ? state : 'off')
  })

  const loaded = {
    data: isLoaded ? active : undefined,
    failure: company.failure ?? list.failure,
    request: (company.failure ? company : list).request,
    isLoading: company.isLoading || list.isLoading,
    reload: () => Promise.all([company.reload(), list.reload()]),
  }

  return (
    <Page
      hasTabBar
      title={texts.SETTINGS_INTEGRATIONS}
      back={{ action: 'settings' }}
      header={{ gray: isLoaded && isOn && active.length === 0 }}
      loaded={loaded}
      placeholder={<Loading />}
      refreshing={company.isRefreshing || list.isRefreshing}
      onRefresh={() => {
        analyticsEvent('pull_to_refresh', 'screen', 'Integrations')
        void loaded.reload()
      }}
    >
      {isOn ? <Connected systems={active} /> : <ServiceOff plan={plan} />}
    </Page>
  )
}

/** Reports each answer that comes while the screen is open; one that was known before has been reported then. */
function useNewAnswer(answer: unknown, report: () => void) {
  const [known] = useState(answer)
  const tell = useEffectEvent(report)
  useEffect(() => {
    if (answer && answer !== known) tell()
  }, [answer, known])
}

function Connected({ systems }: { systems: readonly Crm[] }) {
  const texts = useTexts()
  if (systems.length === 0) {
    return (
      <NoContentScreen
        icon={{ name: 'integrations', size: 90 }}
        pageTitle={texts.NO_ACTIVE_INTEGRATIONS}
        mainText={texts.CRM_ISNOTAVIALIABLE_TEXT_PARTTWO}
      />
    )
  }
  return (
    <>
      <Explanation />
      <CommonTitle>{texts.INTEGRATION_ACTIVE}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin marginBottom={20} />}
      {systems.map((system, index) => (
        <CrmCard key={index} system={system} />
      ))}
      <StyledPadding paddingBottom={20} />
    </>
  )
}

function Explanation() {
  const texts = useTexts()
  return (
    <PickerContent
      title={texts.INTEGRATION_WHY}
      text={texts.INTEGRATION_INFO_TEXT}
      smallText={texts.INTEGRATION_CONNECT_CRM}
      icon="path"
      asyncStorageKey="INTEGRATIONS_CARD"
      eventAnalytic={wasOpen => analyticsEvent('crm_message', 'action', wasOpen ? 'hide' : 'show')}
    />
  )
}

function Loading() {
  return (
    <>
      <Explanation />
      <Skeleton>
        <GradientComponent name="titles" type="oneLine" />
        <StyledPadding paddingTop={20}>
          <GradientComponent name="view" type="bigView" disableHorisontalLine />
        </StyledPadding>
        <StyledPadding paddingTop={20}>
          <GradientComponent name="view" type="bigView" disableHorisontalLine />
        </StyledPadding>
      </Skeleton>
    </>
  )
}
