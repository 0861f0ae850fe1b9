import { type ReactElement } from 'react'
import { useOpened } from '@/core/analytics/useOpened'
import type { Load } from '@/core/loading/useLoad'
import type { ShortEntry } from '@/core/utils/collections'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { NoDepartments } from './NoDepartments'

interface DepartmentPageProps {
  title?: string
  loaded: Load<ShortEntry[]>
  list: ReactElement
}

/** The frame of both department pickers. */
export function DepartmentPage({ title, loaded, list }: DepartmentPageProps) {
  const texts = useTexts()
  useOpened('Phone_SelectGroupPage')

  return (
    <Page
      title={title}
      loaded={loaded}
      log={{ tag: 'getPhoneGroups', step: 'getPhoneGroups' }}
      placeholder={<SectionListLoading withoutSectionHeader type="oneLine" placeholder={texts.GROUP} />}
      list={loaded.data?.length === 0 ? <NoDepartments /> : list}
    />
  )
}
