/** Runs in the page of the form, and tells the app how far the user has come. */
export const pageScript = `(() => {
  const tell = message => window.ReactNativeWebView.postMessage(message)
  const tellSubmit = () => tell('form-submit')
  const watcher = new MutationObserver(() => {
    tell('form-screen-changed')
    watch()
    const submit = document.querySelector('button[data-qa*="submit-button"]')
    if (submit) submit.addEventListener('click', tellSubmit)
  })
  const watch = () => {
    watcher.disconnect()
    const question = document.querySelector('div[data-qa-focused="true"]')
    if (question) watcher.observe(question, { attributes: true })
  }
  const start = () => {
    tell('form-ready')
    watch()
  }
  window.addEventListener('message', ({ data, origin }) => {
    if (origin === location.origin && typeof data === 'string') tell(data)
  })
  if (document.readyState === 'complete') start()
  else window.addEventListener('load', start)
})()
true`
