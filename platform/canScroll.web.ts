/** Whether this is taller than its place, and can be moved in it. */
export const canScroll = (element: HTMLElement) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)
