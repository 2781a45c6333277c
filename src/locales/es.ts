import { addressBook } from './es/addressBook'
import { analytics } from './es/analytics'
import { arrivals } from './es/arrivals'
import { assigning } from './es/assigning'
import { auditLog } from './es/auditLog'
import { backup } from './es/backup'
import { capture } from './es/capture'
import { claims } from './es/claims'
import { demoAndHelp } from './es/demoAndHelp'
import { documents } from './es/documents'
import { editor } from './es/editor'
import { history } from './es/history'
import { host } from './es/host'
import { invoicing } from './es/invoicing'
import { jobFiles } from './es/jobFiles'
import { labels } from './es/labels'
import { lists } from './es/lists'
import { phone } from './es/phone'
import { receipts } from './es/receipts'
import { receiving } from './es/receiving'
import { settingsBusiness } from './es/settingsBusiness'
import { settingsStorage } from './es/settingsStorage'
import { settingsWork } from './es/settingsWork'
import { shell } from './es/shell'
import { vocabulary } from './es/vocabulary'
import { workFolder } from './es/workFolder'
import type { LanguageTables } from './types'

export const es: LanguageTables = {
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
