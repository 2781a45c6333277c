import { useEffect, useState } from 'react'

/** Counts up from 0, as long as the component stands. */
export function useTick(everyMs: number) {
  const [tick, setTick] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setTick((now) => now + 1), everyMs)
    return () => clearInterval(timer)
  }, [everyMs])
  return tick
}
