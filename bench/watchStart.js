// Runs in the page: notes when the sign-in or a screen's title is first on view, counted from the navigation.
window.started = new Promise(resolve => {
  function look() {
    const sight = document.querySelector('[data-testid=auth_input_login], h1')
    if (!sight?.getClientRects().length) return requestAnimationFrame(look)
    // The frame that this belongs to is painted when the next task begins.
    setTimeout(() => {
      const now = performance.now()
      const scripts = performance.getEntriesByType('resource').filter(({ name, responseEnd }) => {
        return name.includes('.js') && responseEnd < now
      })
      const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
      resolve({ seconds: now / 1000, kilobytes: bytes / 1024 })
    })
  }
  look()
})
