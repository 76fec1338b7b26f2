/*
 * Starts the sample school from the command line, on port 4010 unless told otherwise, and prints
 * its address and the names to sign in with.
 */
import { readOptions, readPort } from '../scripts/lib'
import { PASSWORD } from './school'
import { startSchool } from './server'

const { values } = readOptions({
  options: { port: { type: 'string', default: '4010' }, app: { type: 'string' } },
})

startSchool({ port: readPort(values.port), app: values.app }).then(
  ({ port, controls }) => {
    const names = controls.school.accounts.map(({ username }) => username)
    console.log(`http://localhost:${port}`)
    console.log(`Sign in as ${names.join(', ')}; the password is "${PASSWORD}".`)
  },
  (failure: NodeJS.ErrnoException) => {
    console.error(
      failure.code === 'EADDRINUSE'
        ? `Port ${values.port} is taken. Stop what runs there, or choose another with --port.`
        : failure,
    )
    // Sets the code instead of calling `process.exit`, which could cut off output still being
    // written.
    process.exitCode = 1
  },
)
