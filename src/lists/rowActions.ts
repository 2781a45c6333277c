import type { LucideIcon } from 'lucide-react'
import { create } from 'zustand'
import type { EstimateRecord } from '../data/records/estimate'
import { currentTexts } from '../data/state/currentTexts'
import type { JobAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import type { MenuItem } from '../ui/Menu'
import { showToast } from '../ui/toasts'

/** The one action of each job that is under way, by job id. */
const useRunning = create<{ readonly [id: string]: JobAction | undefined }>(() => ({}))

export const useIsRunning = (id: string) => useRunning((running) => running[id] !== undefined)

/** Ready to be pressed, as a button or as an item of a menu. */
export type OfferedAction = MenuItem & { icon: LucideIcon }

/** Gives nothing for an action that the job does not offer. */
export function useOfferAction(job: EstimateRecord) {
  const { t } = useI18n()
  const running = useRunning((actions) => actions[job.id])

  return function offer(action: JobAction): OfferedAction | undefined {
    const look = action.describe(job, t)
    if (!look) return undefined
    if ('actions' in action) return unfolding(look, action.actions.map(offer))
    const isWaiting = running !== undefined && 'run' in action
    return {
      ...look,
      busy: running === action,
      disabled: look.disabled || isWaiting,
      onClick: () => void startAction(job.id, action, look.label),
    }
  }
}

type Items = readonly (MenuItem | 'separator' | undefined)[]

/** What is under way within shows outside. */
export const unfolding = (look: OfferedAction, items: Items): OfferedAction => ({
  ...look,
  items,
  busy: items.some((item) => typeof item === 'object' && item.busy),
})

export async function startAction(id: string, action: JobAction, label: string) {
  if ('open' in action) action.open(id)
  if (!('run' in action) || useRunning.getState()[id]) return
  useRunning.setState({ [id]: action })
  try {
    await action.run(id)
  } catch (error) {
    console.error(`${label}:`, error)
    showToast({ text: currentTexts().actionFailed.replace('{action}', label), tone: 'error' })
  } finally {
    useRunning.setState({ [id]: undefined })
  }
}
