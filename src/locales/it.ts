import { addressBook } from './it/addressBook'
import { analytics } from './it/analytics'
import { arrivals } from './it/arrivals'
import { assigning } from './it/assigning'
import { auditLog } from './it/auditLog'
import { backup } from './it/backup'
import { capture } from './it/capture'
import { claims } from './it/claims'
import { demoAndHelp } from './it/demoAndHelp'
import { documents } from './it/documents'
import { editor } from './it/editor'
import { history } from './it/history'
import { host } from './it/host'
import { invoicing } from './it/invoicing'
import { jobFiles } from './it/jobFiles'
import { labels } from './it/labels'
import { lists } from './it/lists'
import { phone } from './it/phone'
import { receipts } from './it/receipts'
import { receiving } from './it/receiving'
import { settingsBusiness } from './it/settingsBusiness'
import { settingsStorage } from './it/settingsStorage'
import { settingsWork } from './it/settingsWork'
import { shell } from './it/shell'
import { vocabulary } from './it/vocabulary'
import { workFolder } from './it/workFolder'
import type { LanguageTables } from './types'

export const it: LanguageTables = {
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
