import type { PressBySpace } from './types'

const chosenOrSwitched = '[role=checkbox], [role=radio], [role=switch], [role=tab]'

export const pressBySpace: PressBySpace = () =>
  document.addEventListener('keydown', event => {
    const { key, repeat, target } = event
    if (key !== ' ' || repeat || !(target instanceof HTMLElement) || !target.matches(chosenOrSwitched)) return
    event.preventDefault() // or the page scrolls
    target.click()
  })
