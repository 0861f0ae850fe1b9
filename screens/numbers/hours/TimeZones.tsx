import { useMemo, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { useBack } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { textWithUTC } from './zoneLabel'

export interface TimeZonesProps {
  companyTimeZone?: string
  /** Zones that can be chosen, in the exchange's order. */
  timeZones?: readonly string[]
  /** Their names in the user's language. */
  timeZonesText: Record<string, string>
  /** The number's own zone; without one it follows the company's. */
  tz?: string
  /** Gets the chosen zone, or none for the company's. */
  saveUTC: (zone?: string) => void
}

interface Row {
  key: string
  /** None for the company's. */
  zone?: string
  /** Missing for a zone that has no name in any language. */
  label?: string
  isCompany?: boolean
}

/** The zone that a number's working time is meant in. Each choice counts at once. */
export function TimeZones({ companyTimeZone = '', timeZones = [], timeZonesText, tz, saveUTC }: TimeZonesProps) {
  const texts = useTexts()
  const [selected, select] = useState(tz)
  const [isPicked, setPicked] = useState(false)
  const first = isPicked ? undefined : tz // until then the current one stands on top

  const rows = useMemo(() => {
    const toRow = (zone: string): Row => ({ key: zone, zone, label: textWithUTC(zone, timeZonesText) })
    const company = { ...toRow(companyTimeZone), key: 'company', zone: undefined, isCompany: true }
    const others = timeZones.filter(zone => zone !== first)
    return [...(first ? [toRow(first)] : []), company, ...others.map(toRow)]
  }, [companyTimeZone, timeZones, timeZonesText, first])

  useBack(() => {
    amplitudeEvent(ampEvents.SETTINGS_PHONE_TIME_ZONES_BACK)
    return false
  })

  function pick(zone?: string) {
    select(zone)
    setPicked(true)
    saveUTC(zone)
  }

  return (
    <Page
      title={texts.ADDITIONAL_TIME_ZONE}
      list={
        <SearchList
          testID="time_zones"
          data={rows}
          keyOf={({ key }) => key}
          textOf={({ label }) => label}
          placeholder={texts.ADDITIONAL_TIME_ZONE}
          extraData={selected}
          renderRow={({ key, zone, label, isCompany }, search) => (
            <UniversalRow
              testID={`zone_${key}`}
              role="radio"
              checked={zone === selected}
              leftText={label ?? zone ?? companyTimeZone}
              leftSmallText={isCompany ? texts.WORK_TIME_TIME_ZONE_COMPANY : undefined}
              searchValue={search}
              rightIcon={{ name: 'check', color: zone === selected ? 'MAIN' : 'transparent' }}
              onPress={zone !== undefined && zone === first ? undefined : () => pick(zone)}
              allowDoubleClick
            />
          )}
        />
      }
    />
  )
}
