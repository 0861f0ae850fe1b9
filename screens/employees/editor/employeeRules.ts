import { checkExtension } from '@/core/company/extension'
import type { FormRules } from '@/core/form/useForm'
import { check, checkEmailOrEmpty, re } from '@/core/utils/patterns'
import { formattedPhoneWrongLength, isNumber, phoneIsError } from '@/core/utils/phones'
import { currentTexts } from '@/texts/table'
import { isKept, type EmployeeValues } from './employeeValues'

const SHORTEST_PASSWORD = 6

/** What is wrong with each field, in the user's language. `loaded` is what the form began with. */
export const employeeRules = (loaded: EmployeeValues, isNew: boolean, isOwn = false): FormRules<EmployeeValues> => ({
  name(name) {
    if (name && name === loaded.name) return undefined // others may write names in letters that can't be typed here
    if (!name) return currentTexts.ACCOUNT_ERROR_NAME
    if (!name.trim()) return currentTexts.ERROR_ONLY_SPACES
    const isAllowed = check(name.trim(), re.name) && (isOwn || !name.startsWith('.'))
    return !isAllowed && currentTexts.ERROR_NAME_HELPER
  },
  post: post => (post ? findBlank(post) : currentTexts.ACCOUNT_ERROR_POST),
  login(login) {
    if (!isNew) return undefined
    if (!login.trim()) return currentTexts.ACCOUNT_ERROR_LOGIN
    return !/^[\w.-]+$/.test(login.trim()) && currentTexts.ERROR_NAME_HELPER_LOGIN
  },
  pass(pass) {
    if (!isNew && (!pass || isKept(pass, loaded.pass))) return undefined
    return pass ? findWeakness(pass) : currentTexts.ACCOUNT_ERROR_PASS
  },
  sipPass(sipPass) {
    if (sipPass === null || isKept(sipPass, loaded.sipPass)) return undefined
    return sipPass || !isNew ? findWeakness(sipPass) : currentTexts.ACCOUNT_ERROR_PASS
  },
  ext: findExtensionError,
  email: email => !checkEmailOrEmpty(email) && currentTexts.ACCOUNT_ERROR_EMAIL,
  phone(phone, { forwarding }) {
    if (phoneIsError({ phone, state: forwarding.state }, false)) return undefined
    if (!phone) return currentTexts.ACCOUNT_ERROR_FORWARDER
    return isNumber(phone) && formattedPhoneWrongLength(phone)
      ? currentTexts.ERROR_NUMBER_ELEVEN
      : currentTexts.ERROR_NUMBER
  },
})

function findBlank(text: string) {
  if (!text.trim()) return currentTexts.ERROR_ONLY_SPACES
  return text.startsWith('.') ? currentTexts.ERROR_NAME_HELPER : undefined
}

function findWeakness(password: string) {
  if (password.length < SHORTEST_PASSWORD) return currentTexts.ACCOUNT_ERROR_PASS_LENGTH
  return /\s/.test(password) && currentTexts.ACCOUNT_PASSWORD
}

function findExtensionError(ext: string) {
  const { missing, reserved, length } = checkExtension(ext)
  return missing || reserved || length
}
