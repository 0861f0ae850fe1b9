import { useEffect, useEffectEvent } from 'react'
import { offerRetry } from '@/core/loading/offerRetry'
import { useAnswer } from '@/core/loading/useAnswer'
import { getGroupInfo, getPhoneGroups } from '@/core/requests/departments'
import { getAccountProfile } from '@/core/requests/employees'
import { useScene } from '@/core/router/scene'
import { currentTexts } from '@/texts/table'

/** The name of the employee or department that a department's calls go on to. */
export function useTargetName(destination = '') {
  const scene = useScene()
  const isGroup = destination.startsWith('@')
  const id = destination.slice(1)
  const group = useAnswer(isGroup && getGroupInfo(id))
  const isHidden = !!group.data && !group.data.group // a head sees the own departments only, but all names
  const names = useAnswer(isHidden && getPhoneGroups())
  const employee = useAnswer(!isGroup && destination !== '' && getAccountProfile(destination))
  const asked = isGroup ? (isHidden ? names : group) : employee
  const name = group.data?.group?.n ?? names.data?.groups?.[id] ?? employee.data?.user?.n
  const isUnknown = destination !== '' && !asked.isLoading && name === undefined

  const tell = useEffectEvent(async () => {
    const failure = asked.failure ?? { ok: false, reason: 'refused' }
    const request = isGroup ? 'groupinfo' : 'userinfo'
    if (await offerRetry(failure, { request, scene: scene.id, text: currentTexts.WARNING_TEXT })) void asked.reload()
  })
  useEffect(() => {
    if (isUnknown) void tell()
  }, [isUnknown])

  return name ?? ''
}
