import { DefaultLogin } from './DefaultLogin'
import type { SceneRows } from '@/core/router/sceneRow'
import type { PermissionStatus } from '@/platform/permissions/types'

interface LoginScenes {
  loginScene: {
    isOnboarding?: boolean
    afterOnboarding?: boolean
    /** Told as soon as the sign-in is shown inside the onboarding. */
    onboardingUpdateFunction?: () => void
    /** A link for a new password has been sent for this login. */
    refreshLogin?: string
  }
  onboardScene: { onboardingUpdateFunction: () => void }
  logintimeout: object
  restorePassword: { email: string }
  changeTheme: object
  qrLogin: { cameraStatus: PermissionStatus }
}

declare module '@/core/router' {
  interface SceneProps extends LoginScenes {}
}

export const loginScenes: SceneRows<LoginScenes> = {
  loginScene: {
    screen: async () => DefaultLogin, // the first picture of most starts: nothing else has to come before it
    stack: 'login',
    entrance: 'fade',
  },
  onboardScene: {
    screen: () => import('@/login/onboarding/Onboarding2').then(file => file.Onboarding2),
    stack: 'login',
    entrance: 'fade',
  },
  logintimeout: {
    screen: () => import('@/login/Logintimeout').then(file => file.Logintimeout),
    stack: 'login',
    entrance: 'fade',
  },
  restorePassword: {
    screen: () => import('@/login/RestorePassword').then(file => file.RestorePassword),
    stack: 'login',
  },
  changeTheme: {
    screen: () => import('@/login/ChangeTheme').then(file => file.ChangeTheme),
    stack: 'login',
    entrance: 'none',
    swipeBack: false,
  },
  qrLogin: {
    screen: () => import('@/login/qr/QRLogin').then(file => file.QRLogin),
    stack: 'login',
    swipeBack: false,
  },
}
