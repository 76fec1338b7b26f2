import { execFile } from 'node:child_process'
import { setTimeout as wait } from 'node:timers/promises'
import { promisify } from 'node:util'

const adb = async (...args: string[]) => (await promisify(execFile)('adb', args)).stdout

/**
 * Lets Android phones and emulators find a port of this machine at their own address. It goes on looking: the
 * emulator starts only with the build, and a phone forgets the way when its cable is pulled.
 */
export async function leadPhonesTo(port: number) {
  const door = `tcp:${port}`
  let lastFailure = ''
  for (;;) {
    try {
      for (const [, phone] of (await adb('devices')).matchAll(/^(\S+)\tdevice\b/gm))
        if (!(await adb('-s', phone, 'reverse', '--list')).includes(door))
          await adb('-s', phone, 'reverse', door, door)
      lastFailure = ''
    } catch (failure) {
      const { message } = failure as Error
      if (message !== lastFailure) console.error(`The phone does not reach the sample school yet. ${message}`)
      lastFailure = message
    }
    await wait(2000, undefined, { ref: false })
  }
}
