import { useTexts } from '@/texts/useTexts'
import { BottomView } from '@/ui/pages/Layout'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import type { Routing } from '../routing/useRouting'
import { RouteForm } from './RouteForm'

/** The one route of a number that is always answered. */
export function AroundTheClock({ routing: { info, draft24H, menus, limits } }: { routing: Routing }) {
  const texts = useTexts()
  return (
    <>
      <CommonTitle>{texts.TELNUMS_PATH_24H}</CommonTitle>
      <RouteForm place="24" tn={info.tn} draft={draft24H} menus={menus} limits={limits} />
      <BottomView />
    </>
  )
}
