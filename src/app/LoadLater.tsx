import { loadPatiently } from '../utils/loadPatiently'
import { useRead } from '../utils/useRead'

/** Without it nobody is told anything. */
const load = () => loadPatiently(async () => (await import('./Later')).Later)

export function LoadLater() {
  const [Later] = useRead(load)
  return Later ? <Later /> : null
}
