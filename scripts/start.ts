/*
 * Starts the bundler and, for the sample brand, a school that is handed the bundler's address,
 * which is why the bundler comes first.
 */
import { ownBrand, readOptions, readPort } from './lib'
import { needPorts, startBundler, startSampleSchool } from './serve'

const { values } = readOptions({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '4010' },
    'app-port': { type: 'string', default: process.env.APP_PORT ?? '8081' },
  },
})
const [port, appPort] = [readPort(values.port), readPort(values['app-port'])]
const brand = ownBrand()

async function main() {
  // Spreading false adds nothing, so without a sample school only the app's port is checked.
  await needPorts({ ...(brand.sample && { '--port': port }), '--app-port': appPort })
  console.log('Bundling the app; the first time takes half a minute …')
  const app = await startBundler(appPort)
  if (brand.sample) startSampleSchool(port, app)
  else console.log(`${app}\nSign in with an account of ${brand.hosts.main}`)
}

main()
