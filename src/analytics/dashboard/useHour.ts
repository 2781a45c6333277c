import { useEffect, useState } from 'react'

const startOfHour = () => new Date().setMinutes(0, 0, 0)

/** A screen that stood open over night greets the new day, and counts what has become due. */
export function useHour() {
  const [hour, setHour] = useState(startOfHour)
  useEffect(() => {
    const timer = setInterval(() => setHour(startOfHour()), 60_000)
    return () => clearInterval(timer)
  }, [])
  return new Date(hour)
}
