import { Text } from 'react-native'

export function ProviderApp() {
  return <Text>brimlark</Text>
}
