/*
 * Builds the Portuguese language tables by merging topic modules into one flat lookup, t, while
 * the labels module stays apart under pdfFullLabels. The merge happens once, when the module is
 * first loaded, and the result is typed as LanguageTables. Since the topics share a single
 * namespace after merging, a key has to be unique across them.
 */
import { addressBook } from './pt/addressBook'
import { analytics } from './pt/analytics'
import { arrivals } from './pt/arrivals'
import { assigning } from './pt/assigning'
import { auditLog } from './pt/auditLog'
import { backup } from './pt/backup'
import { capture } from './pt/capture'
import { claims } from './pt/claims'
import { demoAndHelp } from './pt/demoAndHelp'
import { documents } from './pt/documents'
import { editor } from './pt/editor'
import { history } from './pt/history'
import { host } from './pt/host'
import { invoicing } from './pt/invoicing'
import { jobFiles } from './pt/jobFiles'
import { labels } from './pt/labels'
import { lists } from './pt/lists'
import { phone } from './pt/phone'
import { receipts } from './pt/receipts'
import { receiving } from './pt/receiving'
import { settingsBusiness } from './pt/settingsBusiness'
import { settingsStorage } from './pt/settingsStorage'
import { settingsWork } from './pt/settingsWork'
import { shell } from './pt/shell'
import { vocabulary } from './pt/vocabulary'
import { workFolder } from './pt/workFolder'
import type { LanguageTables } from './types'

/**
 * Spread order matters when two modules define the same key: the later one silently wins, so an
 * entry in vocabulary replaces one of the same name in shell. The compiler does not flag such
 * overlaps between spreads, nor surplus keys that arrive through a spread. Keys from labels cannot
 * collide with these, because that object is not spread into t.
 */
export const pt: LanguageTables = {
  t: {
    ...shell,
    ...editor,
    ...documents,
    ...invoicing,
    ...workFolder,
    ...arrivals,
    ...lists,
    ...history,
    ...auditLog,
    ...host,
    ...phone,
    ...addressBook,
    ...receipts,
    ...claims,
    ...jobFiles,
    ...assigning,
    ...receiving,
    ...capture,
    ...settingsBusiness,
    ...settingsWork,
    ...settingsStorage,
    ...analytics,
    ...backup,
    ...demoAndHelp,
    ...vocabulary,
  },
  pdfFullLabels: labels,
}
