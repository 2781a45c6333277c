import { createTarget } from './createTarget'

/** A dialog that answers. A newer question answers the open one with `cancelled`. */
export function createQuestion<Question, Answer>(cancelled: Answer) {
  type Request = { question: Question; answer: (answer: Answer) => void }
  const target = createTarget<Request>()
  const ask = (question: Question) =>
    new Promise<Answer>((resolve) => {
      target.get()?.answer(cancelled)
      const request: Request = {
        question,
        answer(answer) {
          if (target.get() !== request) return
          target.close()
          resolve(answer)
        },
      }
      target.open(request)
    })
  return { use: target.use, isOpen: () => target.get() !== null, ask }
}
