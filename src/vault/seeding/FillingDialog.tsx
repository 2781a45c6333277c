/*
 * Shows how far the filling of a folder has got, for as long as `fillingTarget` holds something.
 * Closing it only empties that target; the work itself goes on.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { ProgressBar } from '../../ui/ProgressBar'
import { useWorkFolder } from '../useWorkFolder'
import { writeTimeLeft } from '../writeTimeLeft'
import { fillingTarget } from './fillingTarget'

export function FillingDialog() {
  const { t } = useI18n()
  const isReached = useWorkFolder((folder) => folder.isReached)
  const filling = fillingTarget.use()
  // Must stay below the hooks, which React needs in the same order on each render.
  if (!filling) return null
  const { title = t.vaultBackfilling, done, total } = filling
  // With a total of 0 there is nothing to count, so neither "0 / 0" nor the warning is shown.
  const isCounted = total > 0
  const hide = fillingTarget.close
  return (
    <Dialog
      size="sm"
      title={title}
      onClose={hide}
      footer={
        <Button variant="primary" onClick={hide}>
          {t.workInBackground}
        </Button>
      }
    >
      <ProgressBar
        label={isCounted ? `${done} / ${total}` : ' '}
        value={isCounted ? done : undefined}
        max={total}
        detail={writeTimeLeft(filling, t)}
      />
      {isCounted && !isReached && (
        <Notice tone="warning" className="mt-3">
          {t.peerPresenceUnreachable}
        </Notice>
      )}
    </Dialog>
  )
}
