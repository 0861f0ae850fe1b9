import { LoadingWait } from '../pages/LoadingWait'
import { LoadingGroups, ProfileCardLoading, SectionListLoading, SimpleListLoading } from '../pages/Skeletons'
import { Example, Examples } from './Example'

export default function LoadingGroup() {
  return (
    <Examples>
      <Example wide title="A list with a search bar">
        <SectionListLoading placeholder="Search by name" />
      </Example>
      <Example wide title="A list of small rows">
        <SectionListLoading withoutSectionHeader type="twoLineAvatar" />
      </Example>
      <Example wide title="An employee">
        <ProfileCardLoading />
      </Example>
      <Example wide title="Departments">
        <LoadingGroups />
      </Example>
      <Example wide title="A short list">
        <SimpleListLoading />
      </Example>
      <Example wide title="Cards and editors">
        <LoadingWait />
      </Example>
    </Examples>
  )
}
