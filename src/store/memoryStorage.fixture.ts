/** A phone's storage for tests: `jest.mock('@/platform/storage', () => require('…').memoryStorage())`. */
export function memoryStorage() {
  const entries = new Map<string, string>()
  return {
    entries,
    /** Every write, in its order. */
    written: [] as string[],
    get: async (key: string) => entries.get(key) ?? null,
    async set(key: string, text: string) {
      this.written.push(key)
      entries.set(key, text)
    },
    remove: async (key: string) => void entries.delete(key),
    clear: async () => entries.clear(),
  }
}
export type MemoryStorage = ReturnType<typeof memoryStorage>
