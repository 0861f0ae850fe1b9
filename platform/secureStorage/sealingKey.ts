const DATABASE = 'secure-storage'
const STORE = 'keys'
const KEY_ID = 'sealing'

function settle<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

function openDatabase() {
  const request = indexedDB.open(DATABASE, 1)
  request.onupgradeneeded = () => request.result.createObjectStore(STORE)
  return settle(request)
}

async function findOrMakeKey(): Promise<CryptoKey> {
  const database = await openDatabase()
  const keys = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE)
  try {
    const known: CryptoKey | undefined = await settle(keys('readonly').get(KEY_ID))
    return known ?? (await keepKey(await makeKey(), keys('readwrite')))
  } finally {
    database.close()
  }
}

const makeKey = () => crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])

/** Looking and writing share one transaction: two tabs that start together must agree on the key. */
async function keepKey(created: CryptoKey, keys: IDBObjectStore) {
  const known: CryptoKey | undefined = await settle(keys.get(KEY_ID))
  if (known) return known

  keys.put(created, KEY_ID)
  await whenWritten(keys.transaction)
  return created
}

/** Nothing may be sealed before: a page that closes in between would leave secrets without their key. */
function whenWritten(transaction: IDBTransaction) {
  return new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
  })
}

let sealingKey: Promise<CryptoKey | undefined> | undefined

/** The browser's own key for secrets. Its bytes can't be read by anybody; absent where the browser offers none. */
export function getSealingKey() {
  sealingKey ??= crypto.subtle ? findOrMakeKey().catch(() => undefined) : Promise.resolve(undefined)
  return sealingKey
}
