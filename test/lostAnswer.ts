/** The school does what it is asked next, and only its answer is lost. */
export function loseAnswer() {
  const ask = globalThis.fetch
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await ask(...request)
    throw new TypeError('Network request failed')
  })
}
