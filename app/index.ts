import { registerRootComponent } from 'expo'
import { ProviderApp } from './ProviderApp'

registerRootComponent(ProviderApp)
