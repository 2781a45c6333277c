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
  if (!filling) return null
  const { done, total } = filling
  const hide = fillingTarget.close
  return (
    <Dialog
      size="sm"
      title={t.vaultBackfilling}
      onClose={hide}
      footer={
        <Button variant="primary" onClick={hide}>
          {t.workInBackground}
        </Button>
      }
    >
      <ProgressBar
        label={`${done} / ${total}`}
        value={done}
        max={total}
        detail={writeTimeLeft(filling, t)}
      />
      {!isReached && (
        <Notice tone="warning" className="mt-3">
          {t.peerPresenceUnreachable}
        </Notice>
      )}
    </Dialog>
  )
}
