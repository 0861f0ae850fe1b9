import { largeSize, makeCompany, type Company } from './company/company'
import { greetedLogins } from './company/greetings'
import { PASSWORD } from './company/people'
import { Exchange } from './exchange'

/** Each company has a port of its own, because the part of a login after "@" names the company. */
const companies: [title: string, make: () => Company][] = [
  ['A company', () => makeCompany()],
  ['A company of duskvane', () => makeCompany('duskvane')],
  ['A company of harvik', () => makeCompany('harvik')],
  ['A large company', () => makeCompany('pomira', largeSize)],
  ['A large company of duskvane', () => makeCompany('duskvane', largeSize)],
  ['A company of duskvane that has not paid', makeOwingCompany],
]

function makeOwingCompany() {
  const company = makeCompany('duskvane')
  company.finance.state = 'frozen'
  return company
}

async function start(firstPort: number) {
  for (const [index, [title, make]] of companies.entries()) {
    const { domain, company } = await new Exchange(make()).listen(firstPort + index)
    const logins = company.people.slice(0, 4).map(({ login }) => `${login}@${domain}`)
    console.log(`${title}:\n  ${logins.join('  ')}`)
  }
  const greeted = Object.entries(greetedLogins).map(([login, greeting]) => `${login} (${greeting})`)
  console.log(`In each company these are greeted with news when they sign in: ${greeted.join(', ')}.`)
  console.log(`The password is always "${PASSWORD}".\n`)
}

start(Number(process.env.DEMO_PORT) || 8090).catch((error: Error) => {
  console.error(`The demo exchange can't start: ${error.message}`)
  process.exit(1)
})
