import { Ellipsis } from 'lucide-react'
import type { RowAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'
import { IconButton } from '../ui/IconButton'
import type { MenuItems } from '../ui/Menu'
import { useMediaQuery } from '../ui/useMediaQuery'
import { openRowMenu } from './RowMenu'
import { type OfferedAction, offerNow, useIsRunning, useOfferAction } from './rowActions'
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
  const isRunning = useIsRunning(shown.id)
  const offered = buttons.filter((action) => offer(action) !== undefined)
  const inRow = offered.slice(0, room)
  const tools = inRow.flatMap((action) => {
    const look = offer(action)
    const listItems = () => offerNow(shown, action)?.items ?? []
    return look ? [{ ...look, listItems: look.items && listItems }] : []
  })
  const all = {
    icon: Ellipsis,
    label: t.invoiceTableActions,
    busy: isRunning && !tools.some(({ busy }) => busy),
    listItems: () =>
      [...offered.slice(room), 'separator' as const, ...menu].map((entry) =>
        entry === 'separator' ? entry : offerNow(shown, entry),
      ),
  }
  return [...tools, all].map((tool) => (
    <Tool key={tool.label} jobId={shown.id} isInBar={isInBar} {...tool} />
  ))
}

function Tool({
  jobId,
  isInBar,
  icon,
  label,
  note,
  busy,
  disabled,
  listItems,
  onClick,
}: ToolProps) {
  return (
    <IconButton
      size={isInBar ? 'md' : 'sm'}
      tone={isInBar ? 'light' : 'quiet'}
      icon={icon}
      busy={busy}
      label={label}
      title={note ?? label}
      disabled={disabled}
      aria-haspopup={listItems && 'menu'}
      onClick={(event) =>
        listItems
          ? openRowMenu({ jobId, anchor: event.currentTarget, label, listItems })
          : onClick?.(event)
      }
    />
  )
}

type ToolProps = OfferedAction & {
  jobId: string
  isInBar: boolean
  /** What the button unfolds instead of doing something. */
  listItems?: (() => MenuItems) | undefined
}
