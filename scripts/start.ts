import { parseArgs } from 'node:util'
import { readBrand } from './lib'
import { needPort, startBundler, startSampleSchool } from './serve'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '4010' },
    'app-port': { type: 'string', default: process.env.APP_PORT ?? '8081' },
  },
})
const [port, appPort] = [Number(values.port), Number(values['app-port'])]
const brand = readBrand()

async function main() {
  if (brand.sample) await needPort(port, '--port')
  await needPort(appPort, '--app-port')
  console.log('Bundling the app; the first time takes half a minute …')
  const app = await startBundler(appPort)
  if (brand.sample) startSampleSchool(port, app)
  else console.log(app)
}

main()
