import { noAnswer } from '@/sdk/http'

/** The answer, or a failure once nobody would wait any longer: a bad connection may hang for minutes. */
export async function inTime<Answer>(request: Promise<Answer>, patience: number): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(noAnswer.late)), patience)
  })
  try {
    return await Promise.race([request, tooLate])
  } finally {
    clearTimeout(timer)
  }
}
