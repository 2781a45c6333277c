import type { LucideIcon } from 'lucide-react'
import { create } from 'zustand'
import type { BatchAction, RowAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { currentTexts } from '../storage/stores/currentTexts'
import type { MenuItem } from '../ui/Menu'
import { showToast } from '../ui/toasts'
import { errorText } from '../utils/errorText'

/** The one action that is under way at each place: a row, by its document's id, or the selection. */
const useRunning = create<{ readonly [place: string]: object | undefined }>(() => ({}))

type Listed = { id: string }

const SELECTION = 'selection'

export const useIsRunning = (id: string) => useRunning((running) => running[id] !== undefined)

export const useRunningBatch = () => useRunning((running) => running[SELECTION])

/** Ready to be pressed, as a button or as an item of a menu. */
export type OfferedAction = MenuItem & { icon: LucideIcon; short?: string }

/** Gives nothing for an action that the document does not offer. */
export function useOfferAction<Shown extends Listed>(shown: Shown) {
  const { t } = useI18n()
  const running = useRunning((actions) => actions[shown.id])
  return (action: RowAction<Shown>) => offerAction(shown, action, { t, running })
}

/** As it is offered at this moment. */
export const offerNow = <Shown extends Listed>(shown: Shown, action: RowAction<Shown>) =>
  offerAction(shown, action, { t: currentTexts(), running: useRunning.getState()[shown.id] })

type Moment = { t: TextTable; running: object | undefined }

function offerAction<Shown extends Listed>(
  shown: Shown,
  action: RowAction<Shown>,
  now: Moment,
): OfferedAction | undefined {
  const look = action.describe(shown, now.t)
  if (!look) return undefined
  if ('actions' in action) {
    const items = action.actions.map((one) => offerAction(shown, one, now))
    // What is under way within shows outside.
    return { ...look, items, busy: items.some((item) => item?.busy) }
  }
  // The one that is under way keeps the focus.
  const isWaiting = now.running !== undefined && now.running !== action && 'run' in action
  return {
    ...look,
    busy: now.running === action,
    disabled: isWaiting || look.disabled,
    onClick({ detail }) {
      // The row offers a step until its list has been read anew: a double click would take it twice.
      if (detail < 2) void startAction(shown.id, action, look.label)
    },
  }
}

/** By a key or a click on the row. A reason against it is told: a finger sees no title. */
export function pressAction<Shown extends Listed>(shown: Shown, action: RowAction<Shown>) {
  const look = action.describe(shown, currentTexts())
  if (look?.disabled) refuse(look)
  else if (look) void startAction(shown.id, action, look.label)
}

export const refuse = ({ label, note = label }: Pick<MenuItem, 'label' | 'note'>) =>
  showToast({ text: note })

async function startAction<Shown>(id: string, action: RowAction<Shown>, label: string) {
  if ('open' in action) action.open(id)
  if ('run' in action) await runAt(id, action, label, () => action.run(id))
}

export const startBatch = (
  ids: readonly string[],
  action: Pick<BatchAction, 'run'>,
  label: string,
) => runAt(SELECTION, action, label, () => action.run(ids))

async function runAt(place: string, action: object, label: string, run: () => Promise<unknown>) {
  if (useRunning.getState()[place]) return
  useRunning.setState({ [place]: action })
  try {
    await run()
  } catch (error) {
    console.error(`${label}:`, error)
    const failed = currentTexts().actionFailed.replace('{action}', label)
    showToast({ text: `${failed} ${errorText(error)}`.trim(), tone: 'error' })
  } finally {
    useRunning.setState({ [place]: undefined })
  }
}
