import { lacksInternet } from '@/core/exchange/lacksInternet'
import { SceneRouter } from '@/core/router'
import { LoginAlert } from '@/core/router/alerts'
import { currentTexts } from '@/texts/table'
import { failures } from './failures'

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
