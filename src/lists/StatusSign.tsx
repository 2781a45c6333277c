import {
  Circle,
  CircleArrowRight,
  CircleCheck,
  CircleDot,
  CircleMinus,
  CircleX,
  type LucideIcon,
} from 'lucide-react'
import { getStatusLabel, type ShownStatus } from '../engine/documentTypes'
import { ownEntry } from '../engine/values'
import { useI18n } from '../locales/LocaleProvider'

type Look = { icon: LucideIcon; color: string }

const OPEN: Look = { icon: Circle, color: 'text-slate-500' }
const DONE: Look = { icon: CircleCheck, color: 'text-green-700' }

/** They differ in shape, since not everybody tells the colours apart. */
const LOOKS: { readonly [status in ShownStatus]?: Look } = {
  Entwurf: OPEN,
  Neu: OPEN,
  'In Arbeit': { icon: CircleDot, color: 'text-blue-700' },
  Akzeptiert: DONE,
  Erledigt: DONE,
  Abgeschlossen: DONE,
  Übergeben: { icon: CircleArrowRight, color: 'text-violet-700' },
  Storniert: { icon: CircleX, color: 'text-red-700' },
  Archiviert: { icon: CircleMinus, color: 'text-slate-500' },
}

export function StatusSign({ status }: { status: ShownStatus | undefined }) {
  const { t } = useI18n()
  const { icon: Icon, color } = ownEntry(LOOKS, status) ?? OPEN
  const label = getStatusLabel(status ?? '', t)
  return (
    <span title={label} className={color}>
      <Icon role="img" aria-label={label} className="size-4" />
    </span>
  )
}
