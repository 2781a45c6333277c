import { useEffect } from 'react'
import { useSettings } from '../../storage/stores/settings'

export function useWindowTitle() {
  const company = useSettings((settings) => settings.company)
  useEffect(() => {
    document.title = company ? `Zelvano — ${company}` : 'Zelvano'
  }, [company])
}
