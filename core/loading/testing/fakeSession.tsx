import { act } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import type { Command, ServerReply, Session } from '@/core/exchange/types'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'

/** A command that waits for its reply. */
export interface Question {
  command: Command
  reply: (reply: ServerReply) => Promise<void>
}

/** Signs in on a session that keeps every command until the test replies to it. */
export function signInToFake() {
  const questions: Question[] = []
  const ws: Session = {
    url: '',
    isBye: false,
    disconnect() {},
    sendRequest: (command, onReply) => questions.push({ command, reply: reply => act(async () => onReply(reply)) }),
  }
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws, tzo: -180 })
  const newest = () => {
    const question = questions.at(-1)
    if (!question) throw new Error('Nothing was asked')
    return question
  }
  return { ws, questions, newest }
}

/** For hooks and screens that read the store. */
export const withStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
