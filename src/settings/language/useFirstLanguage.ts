import { useEffect } from 'react'
import { askFirstLanguage } from './askLanguage'

let isAsked = false

/** Once a page: React mounts everything twice while developing. */
export function useFirstLanguage() {
  useEffect(() => {
    if (isAsked) return
    isAsked = true
    // Without the database there is more to say than this.
    askFirstLanguage().catch(() => undefined)
  }, [])
}
