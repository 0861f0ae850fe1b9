import { makeCompany } from './company/company'
import { Exchange } from './exchange'

const firstPort = Number(process.env.DEMO_PORT) || 8090

async function start() {
  const exchange = await new Exchange(makeCompany()).listen(firstPort)
  for (const { login, name, password } of exchange.company.people) {
    console.log(`${login}@${exchange.domain}  password ${password}  (${name})`)
  }
}

void start()
