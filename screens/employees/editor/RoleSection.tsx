import { getCustomAccessCallsText, userAccessExsist } from '@/core/access/access'
import { getUserRightsKeyName, userRightsKeyFullKey } from '@/core/access/roles'
import { analyticsEvent } from '@/core/analytics/events'
import type { AccountRole } from '@/core/config/accountRole'
import { useAnswer } from '@/core/loading/useAnswer'
import { accessRightsRequest } from '@/core/requests/settings'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { OverFlowShadowView, ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { Section } from '@/ui/texts/Section'
import { StyledInfo } from '@/ui/texts/Typography'
import type { EmployeeForm } from './useEmployeeForm'

const ROLES: readonly AccountRole[] = ['a', 'h', 'u', 'r']

/** What the employee may do. Nobody changes his own role. */
export function RoleSection({ form, isSelf }: { form: EmployeeForm; isSelf: boolean }) {
  const texts = useTexts()
  const { law } = form.values
  const isOpen = form.isEditable('law')
  const roles = ROLES.filter(role => role === law || (isOpen && (role !== 'h' || userAccessExsist())))

  function choose(role: AccountRole) {
    if (!isOpen || role === law) return
    if (!form.isNew) analyticsEvent('edit_role', 'level', userRightsKeyFullKey[role])
    form.handleChange(role, 'law')
  }
  return (
    <Section hasRows title={texts.ACCOUNT_EDIT_LAW}>
      <ShadowBlock marginTop={14}>
        <OverFlowShadowView>
          {isSelf ? (
            <UniversalRow disableBottomLine testID="own_role" leftText={getUserRightsKeyName(law)} />
          ) : (
            roles.map(role => (
              <ChoiceRow
                key={role}
                testID={`role_${role}`}
                title={getUserRightsKeyName(role) ?? ''}
                isChosen={role === law}
                disableBottomLine={role === roles.at(-1)}
                onPress={() => choose(role)}
              />
            ))
          )}
        </OverFlowShadowView>
      </ShadowBlock>
      <RoleDescription role={law} />
    </Section>
  )
}

/** How far heads and users see depends on the company. */
function RoleDescription({ role }: { role: AccountRole | undefined }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { data } = useAnswer(accessRightsRequest(), { isLasting: true })
  if (!data || !role) return null
  const descriptions: Partial<Record<AccountRole, string>> = {
    a: texts.ACCOUNT_LAW_ADMIN,
    r: texts.ACCOUNT_LAW_LOW_USER,
  }
  const description = descriptions[role] ?? getCustomAccessCallsText(data.accessRights ?? {}, role)
  return description ? <StyledInfo paddingLeftRight={constants.containerPadding}>{description}</StyledInfo> : null
}
