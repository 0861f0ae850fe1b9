afterEach(() => jest.restoreAllMocks())

function readConfig(settings: object) {
  jest.replaceProperty(process, 'env', { ...process.env, ...settings })
  jest.isolateModules(() => jest.requireActual('./app.config'))
}

test.each([
  ['APP_ICONS', './assets/images'],
  ['EXPO_PUBLIC_PARTNER', 'harvick'],
])('%s=%s stops the build', (setting, value) => {
  expect(() => readConfig({ [setting]: value })).toThrow(setting)
})
