import { useEffect } from 'react'
import { readLocalStorage } from '../../storage/safeLocalStorage'
import { FILES_PENDING_KEY } from './demoFiles'

/** The first screen after a load has more urgent things to read. */
const BEGIN_AFTER_MS = 800

const follow = () =>
  import('./followDemoFiles')
    .then(({ followDemoFiles }) => followDemoFiles())
    .catch((failure) => console.warn('[demo] eager PDF gen failed (non-fatal):', failure))

/** Once after a demo business was loaded. */
export function useDemoFiles() {
  useEffect(() => {
    if (readLocalStorage(FILES_PENDING_KEY) !== '1') return
    const timer = setTimeout(() => void follow(), BEGIN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])
}
