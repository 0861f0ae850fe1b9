import { useTexts } from '@/texts/useTexts'
import { CommonTitle } from '@/ui/CommonTitle'
import { BottomView } from '@/ui/Layout'
import { RouteForm } from './RouteForm'
import type { Routing } from './useRouting'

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
