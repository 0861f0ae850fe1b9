import { LoginAlert } from '@/core/alerts'
import { SceneRouter } from '@/core/router'
import { currentTexts } from '@/texts/table'
import { failures } from './failures'
import { lacksInternet } from './lacksInternet'

/** Tells that nobody has answered a sign-in, and offers to try it again. */
export async function tellNoAnswer(retry: () => void) {
  const { icon, text } = failures[(await lacksInternet()) ? 'offline' : 'timeout'].alert
  const alert = LoginAlert({
    icon,
    text: currentTexts[text],
    buttonText: currentTexts.NO_NETWORK_BTN,
    buttonAction() {
      SceneRouter.close(alert)
      retry()
    },
  })
}
