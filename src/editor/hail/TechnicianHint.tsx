import { X } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { setLocalStorageSafe } from '../../storage/safeLocalStorage'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { useAssignableTechnicians } from './technicians'

export const TECH_ASSIGN_HINT_KEY = 'xqb_pdr_hagel_tech_assign_hint'

/** Explains the initials on the rows, until it was closed once on this device. */
export function TechnicianHint() {
  const { t } = useI18n()
  const technicians = useAssignableTechnicians()
  const [isClosed, setClosed] = useState(wasClosed)
  if (!technicians || isClosed) return null
  const close = () => {
    setClosed(true)
    setLocalStorageSafe(TECH_ASSIGN_HINT_KEY, '1')
  }
  return (
    <Notice
      className="mx-4 mb-2"
      action={<IconButton icon={X} size="sm" label={t.schliessen} onClick={close} />}
    >
      {t.hagelTechAssignHint}
    </Notice>
  )
}

function wasClosed(): boolean {
  try {
    return localStorage.getItem(TECH_ASSIGN_HINT_KEY) === '1'
  } catch {
    return true
  }
}
