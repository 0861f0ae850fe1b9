/* global __dirname */
const expo = require('eslint-config-expo/flat')
const { readdirSync } = require('node:fs')

/** Imports go one way: each folder may use those listed behind it, and nothing else of ours. */
const layers = {
  platform: [],
  core: ['platform', 'texts', 'assets'],
  texts: ['platform', 'core'],
  theme: ['platform', 'core', 'texts', 'assets'],
  ui: ['platform', 'core', 'texts', 'theme', 'assets'],
  navigation: ['platform', 'core', 'texts', 'theme', 'assets', 'ui', 'login', 'screens'],
  login: ['platform', 'core', 'texts', 'theme', 'assets', 'ui'],
  screens: ['platform', 'core', 'texts', 'theme', 'assets', 'ui'], // a feature reaches its own files by relative paths
}

const folders = [...Object.keys(layers), 'app', 'assets', 'demo-pbx', 'e2e', 'bench']

const directions = Object.entries(layers).map(([folder, allowed]) => {
  const forbidden = folders.filter(other => (other !== folder || folder === 'screens') && !allowed.includes(other))
  return {
    files: [`${folder}/**/*.{ts,tsx}`],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: forbidden.flatMap(other => [`@/${other}`, `@/${other}/**`]),
              message: `${folder}/ may use ${['its own files', ...allowed].join(', ')}.`,
            },
          ],
        },
      ],
    },
  }
})

/** A feature never reaches into another one. What two of them embed lies in `screens/shared`, which knows no feature. */
const featureFolders = readdirSync(`${__dirname}/screens`).filter(name => !name.includes('.'))
const features = featureFolders.map(feature => ({
  target: `./screens/${feature}`,
  from: './screens',
  except: [...new Set([`./${feature}`, './shared'])],
  message: 'What two features need moves to screens/shared, ui/ or core/.',
}))

/** The rooms of a house, from the ground up: each uses only those before it. "." are the files beside the rooms. */
const floors = {
  core: 'config utils analytics form router filters exchange requests store access session loading company device news playback sharing',
  ui: '. icons texts surfaces buttons rows fields pages lists popups dragList pictures player statistic timePicker gallery',
  'screens/numbers': 'hours routing editor .',
}

const filesOf = (house, room) => (room === '.' ? `./${house}/*` : `./${house}/${room}/**`)

const upwards = Object.entries(floors).flatMap(([house, order]) => {
  const rooms = order.split(' ')
  return rooms.slice(0, -1).map((room, floor) => ({
    target: filesOf(house, room),
    from: rooms.slice(floor + 1).map(above => filesOf(house, above)),
    message: `The rooms of ${house}/ are, from the ground up: ${order}. Each uses only those before it.`,
  }))
})

/** A job of `platform/` has a file for phones and one for the browser, and none without a suffix. */
const extensions = ['.web.ts', '.native.ts', '.web.tsx', '.native.tsx', '.ts', '.tsx', '.d.ts', '.js', '.json']

module.exports = [
  ...expo,
  { settings: { 'import/resolver': { typescript: { extensions } } } },
  { ignores: ['build/**', 'dist/**', 'android/**', 'ios/**'] },
  {
    rules: {
      'import/no-cycle': ['error', { maxDepth: Infinity, ignoreExternal: true }],
      'import/namespace': 'off', // TypeScript knows better what a module holds
      'import/no-restricted-paths': ['error', { basePath: __dirname, zones: features }],
      'import/no-named-as-default-member': 'off', // `fc.assert` is how fast-check is meant to be read
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    // The phones' own files belong to another project than those of the browser.
    languageOptions: { parserOptions: { project: ['./tsconfig.json', './tsconfig.android.json'] } },
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: Object.keys(floors).map(house => `${house}/**/*.{ts,tsx}`),
    ignores: ['**/*.test.{ts,tsx}', '**/testing/**'],
    rules: { 'import/no-restricted-paths': ['error', { basePath: __dirname, zones: [...features, ...upwards] }] },
  },
  {
    files: ['**/scenes.ts'],
    // `interface SceneProps extends HistoryScenes {}` is how a feature declares its scenes.
    rules: { '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }] },
  },
  {
    files: ['app', ...Object.keys(layers)].map(folder => `${folder}/**/*.{ts,tsx}`),
    rules: {
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: "The phones' script engine lacks it: sort a copy." },
      ],
    },
  },
  ...directions,
]
