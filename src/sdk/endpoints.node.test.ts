import { domains } from './domains'
import { uncalled } from './endpoints/uncalled'

const twice = (names: string[]) => names.filter((name, at) => names.indexOf(name) !== at)

test('an endpoint is called by one name, and that name by no other', () => {
  expect(twice(Object.values(domains).flatMap(endpoints => Object.keys(endpoints())))).toEqual([])

  const keys = Object.entries(domains).flatMap(([domain, endpoints]) => [
    ...Object.values<string>(endpoints()).map(endpoint => `${domain} ${endpoint.split(' ')[2]}`),
    ...Object.keys(uncalled[domain as keyof typeof uncalled] ?? {}).map(key => `${domain} ${key}`),
  ])
  expect(twice(keys)).toEqual([])
})
