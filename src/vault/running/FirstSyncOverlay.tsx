import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { useNavigation } from '../../state/navigation'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { listenToWrites } from '../../storage/writtenRows'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { isDialogOpen } from '../../ui/isLayerOpen'
import { ProgressBar } from '../../ui/ProgressBar'
import { useTick } from '../../utils/useTick'
import { writeTimeLeft } from '../writeTimeLeft'
import { useFirstSync, useFolderRead } from './folderRead'

const TICK_MS = 8_000

/** Most folders are read before anybody could have read this. */
const SHOWN_AFTER_MS = 1_000

const WALKING = [
  'vaultSyncConnecting',
  'vaultSyncWalking1',
  'vaultSyncWalking2',
  'vaultSyncWalking3',
] as const satisfies readonly (keyof TextTable)[]

/** Who is typing by now would lose the next letters, and who walks through a list by keyboard his place. */
const isSomebodyAtWork = () =>
  useNavigation.getState().activeView === 'main' ||
  isDialogOpen() ||
  Boolean(document.activeElement?.closest('main'))

/**
 * Whoever has said whether he wants the settings of the business may begin, and so does everybody once the
 * newest jobs are here: it can take minutes until the first one is. Whoever has begun before goes on.
 */
export function FirstSyncOverlay() {
  const { t } = useI18n()
  const firstSync = useFirstSync()
  const hasJobs = useHasJobs()
  const isAnswered = useSettings((now) => Boolean(now.lastImportedPrimaryDeviceId))
  const message = useChangingMessage()
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => {
      if (isSomebodyAtWork()) useFolderRead.setState({ firstSync: null })
      else setShown(true)
    }, SHOWN_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])
  if (!firstSync || !isShown) return null
  const { phase, processed, total, importingSince } = firstSync
  const isImporting = phase === 'importing' && total > 0
  const timeLeft =
    importingSince && writeTimeLeft({ done: processed, total, beganAt: importingSince }, t)
  return (
    <Dialog
      size="sm"
      title={t.vaultSyncTitle}
      footer={
        (hasJobs || isAnswered) && (
          <Button autoFocus onClick={() => useFolderRead.setState({ firstSync: null })}>
            {t.workInBackground}
          </Button>
        )
      }
    >
      <p className="text-ink-soft mb-4 min-h-10">
        {isImporting ? t.vaultSyncImporting : t[message]}
      </p>
      <ProgressBar
        label={isImporting ? `${processed} / ${total}` : ' '}
        detail={timeLeft}
        value={isImporting ? processed : undefined}
        max={total}
      />
    </Dialog>
  )
}

function useHasJobs() {
  const [hasJobs, setHasJobs] = useState(false)
  useEffect(() => {
    const look = async () => {
      for await (const page of estimateRepo.iterateChunked(1)) return setHasJobs(page.length > 0)
    }
    void look()
    // To look again after each of thousands would take longer than to store them.
    return listenToWrites('estimates', () => setHasJobs(true))
  }, [])
  return hasJobs
}

const useChangingMessage = () => WALKING[useTick(TICK_MS) % WALKING.length] ?? WALKING[0]
