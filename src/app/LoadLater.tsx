import { useRead } from '../utils/useRead'
import { wait } from '../utils/wait'

const TRY_AGAIN_MS = 5000

/** Without it nobody is told anything, so a phone that has lost its connection tries until it is there. */
async function load() {
  for (;;) {
    try {
      return (await import('./Later')).Later
    } catch (failure) {
      console.warn('[app] what follows the first screen is not here yet', failure)
      await wait(TRY_AGAIN_MS)
    }
  }
}

export function LoadLater() {
  const [Later] = useRead(load)
  return Later ? <Later /> : null
}
