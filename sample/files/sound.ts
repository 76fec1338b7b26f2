/**
 * Computes a tune sample by sample and wraps it in nested WAV chunks, each carrying its name and
 * the length of its content.
 */
const rate = 8000
/**
 * Pitches in hertz, half a second each; 0 makes the sine 0 and is a rest.
 */
const tune = [262, 262, 392, 392, 440, 440, 392, 0, 349, 349, 330, 330, 294, 294, 262, 0]

/** Eight seconds of a children's song, as a WAV file of one channel and one byte a sample. */
export function sound() {
  const note = rate / 2
  const samples = Uint8Array.from({ length: tune.length * note }, (_, at) => {
    // Falls from 1 towards 0 within each note, so that two equal notes in a row are heard apart.
    const fading = 1 - (at % note) / note
    // Eight-bit WAV samples are unsigned with silence at 128; the swing of 60 keeps them between
    // 68 and 188.
    return 128 + 60 * fading * Math.sin((2 * Math.PI * tune[Math.floor(at / note)] * at) / rate)
  })
  const number = (value: number, bytes: number) => {
    const field = Buffer.alloc(bytes)
    field.writeUIntLE(value, 0, bytes)
    return field
  }
  const chunk = (name: string, ...parts: Uint8Array[]) => {
    const content = Buffer.concat(parts)
    return Buffer.concat([Buffer.from(name), number(content.length, 4), content])
  }
  const format = [number(1, 2), number(1, 2), number(rate, 4), number(rate, 4), number(1, 2), number(8, 2)]
  return chunk('RIFF', Buffer.from('WAVE'), chunk('fmt ', ...format), chunk('data', samples))
}
