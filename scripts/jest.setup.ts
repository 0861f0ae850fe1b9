// Shared by all unit tests; keep it to what every test needs.

process.env.EXPO_PUBLIC_RELEASE = 'false'

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)

// The outside services have no native side here; what the browser does with them will do.
jest.mock('@/platform/analyticsServices', () => jest.requireActual('@/platform/analyticsServices/index.web'))
jest.mock('@/platform/crashReports', () => jest.requireActual('@/platform/crashReports/index.web'))
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions/index.web'))
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push/index.web'))
jest.mock('@/platform/contacts', () => jest.requireActual('@/platform/contacts/index.web'))
