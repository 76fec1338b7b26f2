import { execFileSync } from 'node:child_process'
import { join } from 'node:path'

/**
 * Packs the template of the native projects from the installed packages: the one that Expo would fetch by
 * itself belongs to another version.
 */
export function nativeTemplate(folder: string) {
  const source = join(__dirname, '../node_modules/expo-template-bare-minimum')
  const args = ['pack', '--silent', '--ignore-scripts', source]
  const file = execFileSync('npm', args, {
    cwd: folder,
    encoding: 'utf8',
    shell: process.platform === 'win32',
  })
  return join(folder, file.trim())
}
