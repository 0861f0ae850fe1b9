// Runs in the page, where the common script stood: only who was signed in needs that at once.
{
  const { common, free } = document.currentScript.dataset
  const SIGNED_OUT = 180 // characters: only who is signed in keeps more than that
  if ((localStorage.getItem('sealed.root.auth') ?? '').length > SIGNED_OUT) {
    document.write(`<script src="${common}" defer></` + 'script>')
  } else {
    let load
    Object.defineProperty(globalThis, '__loadBundleAsync', {
      set: own => (load = own),
      // One after the other: a part that is there before what it needs would be taken for complete.
      get: () => load && (part => (free.includes(part) ? load(part) : load(common).then(() => load(part)))),
    })
  }
}
