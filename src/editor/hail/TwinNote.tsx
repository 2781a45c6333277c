import { create } from 'zustand'
import { useI18n } from '../../locales/LocaleProvider'
import { translateKey } from '../../locales/translateKey'
import { changeEstimate, isStillOpen, useOpenJob } from '../../state/openJob'
import { cx } from '../../ui/cx'
import { TWIN_PANELS, twinOf } from '../shared/twinPanels'
import { findPanel, toggleAluHfSurcharge } from './panelChanges'

type Note = { session: number; panelId: string; twinId: string }

const useNote = create<{ note: Note | undefined }>(() => ({ note: undefined }))

const SHOWN_MS = 5_000
let timer: ReturnType<typeof setTimeout> | undefined

/** The other side of the car follows, many rows away. Whoever doesn't see it switches it off again. */
export function switchMetal(panelId: string) {
  const { session } = useOpenJob.getState()
  const twinId = twinOf(TWIN_PANELS, panelId) ?? ''
  const hasTwinMetal = () => {
    const twin = findPanel(useOpenJob.getState().currentEstimate, twinId)
    return Boolean(twin?.aluminium || twin?.hfSteel)
  }
  const hadTwinMetal = hasTwinMetal()
  changeEstimate((job) => toggleAluHfSurcharge(job, panelId, 'aluminium'))
  const hasFollowed = !hadTwinMetal && hasTwinMetal()
  clearTimeout(timer)
  useNote.setState({ note: hasFollowed ? { session, panelId, twinId } : undefined })
  timer = setTimeout(() => useNote.setState({ note: undefined }), SHOWN_MS)
}

type Props = {
  panelId: string
  /** Without a width of its own there it moves no column. */
  isBesideChips?: boolean
}

/** Says for a moment which panel was switched on together with this one. */
export function TwinNote({ panelId, isBesideChips }: Props) {
  const { t } = useI18n()
  const twinId = useNote(({ note }) =>
    note?.panelId === panelId && isStillOpen(note.session) ? note.twinId : undefined,
  )
  return (
    <span
      role="status"
      className={cx(
        'block font-medium text-emerald-800 text-xs leading-[1.1]',
        isBesideChips && 'w-0 whitespace-nowrap',
      )}
    >
      {twinId && t.metalAlsoOn.replace('{panel}', translateKey(t, twinId, twinId))}
    </span>
  )
}
