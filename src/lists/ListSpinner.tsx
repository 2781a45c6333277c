import { Spinner } from '../ui/Spinner'
import { useTypedAhead } from '../ui/useTypedAhead'

/** In the place of rows that are still being read. */
export const ListSpinner = () => <Spinner className="text-ink-soft mx-auto my-16 size-6" />

/** In the place of the whole list: what is typed meanwhile is looked for in it. */
export function ListAwaited() {
  useTypedAhead(true)
  return <ListSpinner />
}
