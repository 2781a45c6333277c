import { create } from 'zustand'
import {
  checkForUpdate,
  downloadUpdate,
  getUpdateStatus,
  installUpdate,
  onUpdaterEvent,
} from '../host/updater'
import { UPDATER_IDLE_STATUS, type UpdaterStatus } from '../host/updaterStatus'

/** As long as its window is open, a version that somebody put off is not offered again. */
const UPDATE_DISMISSED_VERSION_KEY = 'xqb_update_dismissed_version'

type Work = 'check' | 'download' | 'install'

type UpdaterState = {
  status: UpdaterStatus
  /** An update was known, so its failure is told too. */
  activeSeen: boolean
  dismissed: boolean
  underWay: readonly Work[]
}

/** What toast and settings show of the updater. */
export const useUpdater = create<UpdaterState>(() => ({
  status: UPDATER_IDLE_STATUS,
  activeSeen: false,
  dismissed: false,
  underWay: [],
}))

function isActive(status: UpdaterStatus) {
  if (status.phase !== 'error') return ['available', 'downloading', 'ready'].includes(status.phase)
  // The user has asked for it, and finds himself in the version before.
  return status.message.startsWith('UPDATE_NOT_STARTED')
}

export function takeStatus(status: UpdaterStatus) {
  useUpdater.setState(({ activeSeen, dismissed }) => ({
    status,
    activeSeen: activeSeen || isActive(status),
    dismissed:
      'version' in status
        ? sessionStorage.getItem(UPDATE_DISMISSED_VERSION_KEY) === status.version
        : dismissed,
  }))
}

/** Until the next start, also once it is ready. */
export function dismissUpdate() {
  const { status } = useUpdater.getState()
  if ('version' in status) sessionStorage.setItem(UPDATE_DISMISSED_VERSION_KEY, status.version)
  useUpdater.setState({ dismissed: true })
}

/** A second click changes nothing. */
async function perform(work: Work, run: () => Promise<unknown>) {
  if (useUpdater.getState().underWay.includes(work)) return
  useUpdater.setState(({ underWay }) => ({ underWay: [...underWay, work] }))
  await run()
  useUpdater.setState(({ underWay }) => ({ underWay: underWay.filter((one) => one !== work) }))
}

export const checkNow = () => perform('check', async () => takeStatus(await checkForUpdate()))
export const downloadNow = () => perform('download', async () => takeStatus(await downloadUpdate()))
export const installNow = () => perform('install', installUpdate)

/** The desktop host takes the question as the sign that the page stands. */
export async function followUpdater() {
  onUpdaterEvent(takeStatus)
  takeStatus(await getUpdateStatus())
}

export function isToastShown({ status, activeSeen, dismissed }: UpdaterState) {
  return !dismissed && (isActive(status) || (status.phase === 'error' && activeSeen))
}
