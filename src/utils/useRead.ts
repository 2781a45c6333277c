import { useEffect, useState } from 'react'

/** Read once the component stands; undefined until then, and when it can't be read. */
export function useRead<Value>(read: () => Promise<Value>) {
  const [value, setValue] = useState<Value>()
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is read later is set by the caller
  useEffect(() => {
    let isShown = true
    read().then(
      (next) => isShown && setValue(() => next),
      () => undefined,
    )
    return () => {
      isShown = false
    }
  }, [])
  return [value, setValue] as const
}
