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
