import { addressBook } from './fr/addressBook'
import { analytics } from './fr/analytics'
import { arrivals } from './fr/arrivals'
import { assigning } from './fr/assigning'
import { auditLog } from './fr/auditLog'
import { backup } from './fr/backup'
import { capture } from './fr/capture'
import { claims } from './fr/claims'
import { demoAndHelp } from './fr/demoAndHelp'
import { documents } from './fr/documents'
import { editor } from './fr/editor'
import { history } from './fr/history'
import { host } from './fr/host'
import { invoicing } from './fr/invoicing'
import { jobFiles } from './fr/jobFiles'
import { labels } from './fr/labels'
import { lists } from './fr/lists'
import { phone } from './fr/phone'
import { receipts } from './fr/receipts'
import { receiving } from './fr/receiving'
import { settingsBusiness } from './fr/settingsBusiness'
import { settingsStorage } from './fr/settingsStorage'
import { settingsWork } from './fr/settingsWork'
import { shell } from './fr/shell'
import { vocabulary } from './fr/vocabulary'
import { workFolder } from './fr/workFolder'
import type { LanguageTables } from './types'

export const fr: LanguageTables = {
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
