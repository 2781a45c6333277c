import { writeParts } from '../../backup/dialogs/countParts'
import { showConfirm } from '../../dialogs/confirm'
import { askForPhrase } from '../../dialogs/phrase'
import { writeCount } from '../../locales/writeCount'
import { countRecords } from '../../storage/countRecords'
import { countJobsMadeInDemo, isDemo } from '../../storage/demoMark'
import { currentTexts } from '../../storage/stores/currentTexts'
import { hasOwnSettings } from '../../storage/stores/setHere'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { DEMO_CONFIRM_PHRASE } from '../demoPhrase'
import { backUpFirst } from './backUpFirst'

/** What of the user's own is stored here, in words; nothing when a demo may simply take its place. */
async function describeOwn() {
  const t = currentTexts()
  if (await isDemo()) {
    const own = await countJobsMadeInDemo()
    return own > 0 ? writeCount(t, 'arrivedJobs', own) : ''
  }
  return writeParts(t, await countRecords()) || (hasOwnSettings() ? t.settings : '')
}

/**
 * - `forOwn`: the phrase is asked for where there is something to lose
 * - `typed`: the user has typed it by now
 * - `always`: he has only chosen an entry of a menu
 */
export type Asking = 'forOwn' | 'typed' | 'always'

const askForDemo = (title: string, message: string) =>
  askForPhrase({
    title,
    message,
    confirmLabel: currentTexts().demoLoaderButton,
    phrase: DEMO_CONFIRM_PHRASE,
  })

/** What is the user's own goes only after a backup that can be read, and an explicit yes. */
export async function agreesToReplace(asking: Asking) {
  const t = currentTexts()
  const parts = await describeOwn()
  if (!parts) {
    const [question = '', warning = ''] = t.backupLoadDemoConfirm.split('\n').filter(Boolean)
    return asking !== 'always' || askForDemo(question, warning)
  }
  const backup = await backUpFirst()
  if (!backup) return false
  const { place, missingPhotos } = backup
  const answer = fillPlaceholders(t.demoReplaceBody, {
    parts,
    place,
    menu: t.backupMenu,
    entry: t.backupRestoreButton,
  })
  const gaps = missingPhotos > 0 ? writeCount(t, 'backupLacksFiles', missingPhotos) : ''
  const message = [answer, gaps].filter(Boolean).join('\n\n')
  if (asking !== 'typed') return askForDemo(t.demoReplaceTitle, message)
  const title = t.demoReplaceTitle
  return showConfirm({ variant: 'danger', title, message, confirmLabel: t.demoLoaderButton })
}
