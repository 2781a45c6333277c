import { createTarget } from '../state/createTarget'
import { errorText } from '../utils/errorText'

type Progress = { title: string; done: number; total: number; stop: () => void }

export const progressTarget = createTarget<Progress>()

/**
 * Long work on one thing after the other, which the user watches and can stop. What fails is told at
 * the end: the others still get their turn.
 */
export async function workThrough<Item>(
  title: string,
  items: readonly Item[],
  work: (item: Item) => Promise<unknown>,
) {
  const failures = new Set<string>()
  let isStopped = false
  const stop = () => {
    isStopped = true
    progressTarget.close()
  }
  for (const [done, item] of items.entries()) {
    if (isStopped) break
    progressTarget.open({ title, done, total: items.length, stop })
    try {
      await work(item)
    } catch (error) {
      console.error(`${title}:`, error)
      failures.add(errorText(error))
    }
  }
  progressTarget.close()
  if (failures.size > 0) throw new Error([...failures].join('\n'))
}
