// Merges Android's manifests as the build does, which stops where two of them disagree.
import plugins from 'expo/config-plugins.js'

const { readAndroidManifestAsync } = plugins.AndroidConfig.Manifest

/** Only what has a name is merged; the rest stands side by side. */
function listEntries(parent, path = '') {
  const groups = Object.entries(parent).filter(([, group]) => Array.isArray(group))
  return groups.flatMap(([tag, group]) =>
    group.flatMap(entry => {
      const name = tag === 'application' ? '' : entry.$?.['android:name']
      if (name === undefined) return []
      const own = `${path}${tag} ${name} `
      return [{ path: own, attributes: entry.$ ?? {} }, ...listEntries(entry, own)]
    }),
  )
}

async function listValues(file) {
  const { manifest } = await readAndroidManifestAsync(file)
  return listEntries(manifest).flatMap(({ path, attributes }) => {
    const winning = attributes['tools:replace']?.split(',') ?? []
    return Object.entries(attributes)
      .filter(([name]) => !name.startsWith('tools:'))
      .map(([name, value]) => ({ key: path + name, value, wins: winning.includes(name), file }))
  })
}

/** Tells what has two values, and where they stand. The manifest that may replace others' values comes first. */
export async function findConflicts(files, placeholders) {
  const merged = new Map()
  const conflicts = []
  for (const { key, value, wins, file } of (await Promise.all(files.map(listValues))).flat()) {
    const text = placeholders[value] ?? value
    const known = merged.get(key)
    if (!known) merged.set(key, { text, wins, file })
    else if (!known.wins && known.text !== text) {
      conflicts.push(`${key} is "${known.text}" in ${known.file}, but "${text}" in ${file}`)
    }
  }
  return conflicts
}
