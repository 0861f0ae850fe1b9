afterEach(() => jest.restoreAllMocks())

function readConfig(settings: object) {
  jest.replaceProperty(process, 'env', { ...process.env, ...settings })
  jest.isolateModules(() => jest.requireActual('./app.config'))
}

test.each(['', 'https://5c1f@o42.ingest.example/7', 'http://5c1f:secret@reports.example:9000/below/7'])(
  'crash reports may go to "%s"',
  dsn => {
    expect(() => readConfig({ EXPO_PUBLIC_SENTRY_DSN: dsn })).not.toThrow()
  },
)

test.each([
  ['EXPO_PUBLIC_SENTRY_DSN', 'reports.example/7'],
  ['EXPO_PUBLIC_SENTRY_DSN', 'https:/5c1f@reports.example/7'],
  ['EXPO_PUBLIC_SENTRY_DSN', 'https://reports.example/7'],
  ['EXPO_PUBLIC_SENTRY_DSN', 'https://5c1f@reports.example/'],
  ['APP_ICONS', './assets/images'],
  ['EXPO_PUBLIC_PARTNER', 'harvick'],
])('%s=%s stops the build', (setting, value) => {
  expect(() => readConfig({ [setting]: value })).toThrow(setting)
})
