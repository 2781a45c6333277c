/*
 * Shows how far `workThrough` has come, and lets the user stop it. Closing the dialog is the same
 * as stopping: the item in work is still finished, but no further one begins.
 */
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { ProgressBar } from '../ui/ProgressBar'
import { progressTarget } from './progress'

export function ProgressDialog() {
  const { t } = useI18n()
  const progress = progressTarget.use()
  if (!progress) return null
  // `done` counts the items before the current one: at the first of 3 it is 0, so the label says
  // "1 / 3" while the bar is still at 0.
  const { title, done, total, stop } = progress
  return (
    <Dialog
      size="sm"
      title={title}
      onClose={stop}
      footer={<Button onClick={stop}>{t.abbrechen}</Button>}
    >
      <ProgressBar label={`${done + 1} / ${total}`} value={done} max={total} />
    </Dialog>
  )
}
