import { readOptions, readPort } from '../scripts/lib'
import { PASSWORD } from './school'
import { startSchool } from './server'

const { values } = readOptions({
  options: { port: { type: 'string', default: '4010' }, app: { type: 'string' } },
})

startSchool({ port: readPort(values.port), app: values.app }).then(
  ({ port }) => {
    console.log(`http://localhost:${port}`)
    console.log(
      'Sign in as parent (whose other child has the account parent.diya), parent2, student, teacher, admin,',
      `franchise, applicant or newteacher; the password is "${PASSWORD}".`,
    )
  },
  (failure: NodeJS.ErrnoException) => {
    console.error(
      failure.code === 'EADDRINUSE'
        ? `Port ${values.port} is taken. Stop what runs there, or choose another with --port.`
        : failure,
    )
    process.exitCode = 1
  },
)
