/*
 * Fails when a platform's file is missing from the twins' list, which the compiler alone would not
 * notice.
 */
import { readdirSync, readFileSync } from 'node:fs'

test('every module that is for one platform stands in the list of twins', () => {
  const list = readFileSync('src/twins.ts', 'utf8')
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  const modules = files.flatMap(file => /(.+\.(web|ios|android))\.tsx?$/.exec(file)?.[1] ?? [])
  // Windows separates folders by backslashes, the list by slashes.
  expect(modules.filter(name => !list.includes(`'./${name.replaceAll('\\', '/')}'`))).toEqual([])
})
