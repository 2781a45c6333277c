import { Ellipsis } from 'lucide-react'
import type { RowAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'
import { IconButton } from '../ui/IconButton'
import { useMediaQuery } from '../ui/useMediaQuery'
import { openRowMenu } from './RowMenu'
import { type OfferedAction, unfolding, useOfferAction } from './rowActions'
import { useRowParts } from './rowParts'

type Props = {
  job: EstimateRecord
  /** They stand in the bar of the selection, where the phone has its room for them. */
  isInBar?: boolean
}

export function RowTools({ job, isInBar = false }: Props) {
  const { buttons, menu } = useRowParts()
  return <DocumentTools shown={job} buttons={buttons} menu={menu} isInBar={isInBar} />
}

type ToolsProps<Shown> = {
  shown: Shown
  buttons: readonly RowAction<Shown>[]
  menu: readonly (RowAction<Shown> | 'separator')[]
  isInBar?: boolean
}

/** The next steps of a document, and a menu with all that has no room. */
export function DocumentTools<Shown extends { id: string }>({
  shown,
  buttons,
  menu,
  isInBar = false,
}: ToolsProps<Shown>) {
  const { t } = useI18n()
  const offer = useOfferAction(shown)
  const room = useMediaQuery('(min-width: 80rem)') ? 4 : 2
  const offered = buttons.map(offer).filter((action) => action !== undefined)
  const others = menu.map((entry) => (entry === 'separator' ? entry : offer(entry)))
  const all = unfolding({ icon: Ellipsis, label: t.invoiceTableActions }, [
    ...offered.slice(room),
    'separator',
    ...others,
  ])
  return [...offered.slice(0, room), all].map((action) => (
    <Tool key={action.label} jobId={shown.id} isInBar={isInBar} {...action} />
  ))
}

function Tool({ jobId, isInBar, icon, label, note, busy, disabled, items, onClick }: ToolProps) {
  return (
    <IconButton
      size={isInBar ? 'md' : 'sm'}
      tone={isInBar ? 'light' : 'quiet'}
      icon={icon}
      busy={busy}
      label={label}
      title={note ?? label}
      disabled={disabled}
      aria-haspopup={items && 'menu'}
      onClick={({ currentTarget: anchor }) =>
        items ? openRowMenu({ jobId, anchor, label, items }) : onClick?.()
      }
    />
  )
}

type ToolProps = OfferedAction & { jobId: string; isInBar: boolean }
