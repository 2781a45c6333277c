import { addressBook } from './nl/addressBook'
import { analytics } from './nl/analytics'
import { arrivals } from './nl/arrivals'
import { assigning } from './nl/assigning'
import { auditLog } from './nl/auditLog'
import { backup } from './nl/backup'
import { capture } from './nl/capture'
import { claims } from './nl/claims'
import { demoAndHelp } from './nl/demoAndHelp'
import { documents } from './nl/documents'
import { editor } from './nl/editor'
import { history } from './nl/history'
import { host } from './nl/host'
import { invoicing } from './nl/invoicing'
import { jobFiles } from './nl/jobFiles'
import { labels } from './nl/labels'
import { lists } from './nl/lists'
import { phone } from './nl/phone'
import { receipts } from './nl/receipts'
import { receiving } from './nl/receiving'
import { settingsBusiness } from './nl/settingsBusiness'
import { settingsStorage } from './nl/settingsStorage'
import { settingsWork } from './nl/settingsWork'
import { shell } from './nl/shell'
import { vocabulary } from './nl/vocabulary'
import { workFolder } from './nl/workFolder'
import type { LanguageTables } from './types'

export const nl: LanguageTables = {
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
