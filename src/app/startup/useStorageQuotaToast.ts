import { useEffect } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { STORAGE_QUOTA_EVENT } from '../../storage/safeLocalStorage'
import { showToast } from '../../ui/toasts'

const MIN_INTERVAL_MS = 30_000

/** A full storage is told once, not at every write that fails. */
export function useStorageQuotaToast() {
  const { t } = useI18n()
  useEffect(() => {
    let lastShownAt = Number.NEGATIVE_INFINITY
    const warn = (event: Event) => {
      if (performance.now() - lastShownAt < MIN_INTERVAL_MS) return
      lastShownAt = performance.now()
      const text = `${t.settingsStorageQuotaExceeded} ${t.settingsStorageQuotaSuggest}`
      showToast({ text, tone: 'error' })
      console.warn('[storage:quota] toast surfaced', (event as CustomEvent).detail)
    }
    window.addEventListener(STORAGE_QUOTA_EVENT, warn)
    return () => window.removeEventListener(STORAGE_QUOTA_EVENT, warn)
  }, [t])
}
