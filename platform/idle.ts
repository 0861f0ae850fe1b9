/** Settles when the app has nothing else to do. */
export const idle = () =>
  new Promise<unknown>(resolve =>
    typeof requestIdleCallback === 'function' ? requestIdleCallback(resolve) : setTimeout(resolve, 50),
  )
