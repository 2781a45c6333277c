import { useEffect } from 'react'
import { hasHostFileSystem } from '../../host/detect'
import { useNavigation } from '../../state/navigation'
import { useOpenJob } from '../../state/openJob'
import { listenToQuestions } from '../../storage/repository/openQuestions'
// Questions about the folder wait until nobody types, also those that come with the first save.
import '../../utils/lastInput'
import { requestVaultRescan } from './requestVaultRescan'

const EVERY_MS = 30_000

const isVisible = () => document.visibilityState === 'visible'

const ask = async () => (await import('../questions/askOpenQuestions')).askOpenQuestions()

const launch = async () => (await import('./runLaunchVaultScan')).runLaunchVaultScan()

/** What other devices write comes in by itself, soonest where somebody is about to look. */
export function useVaultScans() {
  useEffect(() => {
    if (!hasHostFileSystem()) return undefined
    launch().catch((failure) => console.error('[vaultScan] not loaded', failure))
    const tick = () => {
      if (isVisible()) requestVaultRescan('tick-30s')
    }
    const show = () => {
      if (isVisible()) requestVaultRescan('visibility')
    }
    const timer = setInterval(tick, EVERY_MS)
    document.addEventListener('visibilitychange', show)
    const stopJobs = useOpenJob.subscribe(({ currentEstimateId }, before) => {
      if (currentEstimateId && currentEstimateId !== before.currentEstimateId) {
        requestVaultRescan('open-record')
      }
    })
    const stopTabs = useNavigation.subscribe(({ activeDocumentTab }, before) => {
      if (activeDocumentTab !== before.activeDocumentTab) requestVaultRescan('tab-switch')
    })
    // Also what is saved here meets the copy of another device.
    const stopQuestions = listenToQuestions(() => void ask())
    return () => {
      stopQuestions()
      clearInterval(timer)
      document.removeEventListener('visibilitychange', show)
      stopJobs()
      stopTabs()
    }
  }, [])
}
