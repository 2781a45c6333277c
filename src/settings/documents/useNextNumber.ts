import { useEffect, useState } from 'react'

const PAUSE_MS = 300

/**
 * What the next document will really be called: a number that was given is never given again. Looked
 * up once the series, which is its prefix and counter, has rested.
 */
export function useNextNumber(find: () => Promise<string>, series: string) {
  const [found, setFound] = useState<{ number: string; series: string }>()
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another series has another number
  useEffect(() => {
    let isCurrent = true
    const timer = setTimeout(() => {
      find().then(
        (number) => isCurrent && setFound({ number, series }),
        () => undefined,
      )
    }, PAUSE_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [series])
  return found?.series === series ? found.number : undefined
}
