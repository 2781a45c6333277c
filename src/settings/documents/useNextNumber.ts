import { useEffect, useState } from 'react'
import { useSettings } from '../../data/state/settings'

const PAUSE_MS = 300

/** What the next document will really be called: a number that was given is never given again. */
export function useNextNumber(find: () => Promise<string>) {
  const settings = useSettings()
  const [number, setNumber] = useState<string>()
  // biome-ignore lint/correctness/useExhaustiveDependencies: it depends on prefixes and counters
  useEffect(() => {
    let isCurrent = true
    const timer = setTimeout(() => {
      find().then(
        (found) => isCurrent && setNumber(found),
        () => undefined,
      )
    }, PAUSE_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [settings])
  return number
}
