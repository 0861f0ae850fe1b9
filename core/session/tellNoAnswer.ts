import { LoginAlert } from '@/core/alerts'
import { SceneRouter } from '@/core/router'
import { currentTexts } from '@/texts/table'
import { lacksInternet } from './lacksInternet'

const noInternet = { icon: 'internet', text: 'ERROR_NO_NETINFO' } as const
const noServer = { icon: 'server', text: 'NO_SERVER_TEXT' } as const

/** Tells that nobody has answered a sign-in, and offers to try it again. */
export async function tellNoAnswer(retry: () => void) {
  const { icon, text } = (await lacksInternet()) ? noInternet : noServer
  const alert = LoginAlert({
    icon: { name: icon, addition: 'error' },
    text: currentTexts[text],
    buttonText: currentTexts.NO_NETWORK_BTN,
    buttonAction() {
      SceneRouter.close(alert)
      retry()
    },
  })
}
