import { addressBook } from './en/addressBook'
import { analytics } from './en/analytics'
import { arrivals } from './en/arrivals'
import { assigning } from './en/assigning'
import { auditLog } from './en/auditLog'
import { backup } from './en/backup'
import { capture } from './en/capture'
import { claims } from './en/claims'
import { demoAndHelp } from './en/demoAndHelp'
import { documents } from './en/documents'
import { editor } from './en/editor'
import { history } from './en/history'
import { host } from './en/host'
import { invoicing } from './en/invoicing'
import { jobFiles } from './en/jobFiles'
import { labels } from './en/labels'
import { lists } from './en/lists'
import { phone } from './en/phone'
import { receipts } from './en/receipts'
import { receiving } from './en/receiving'
import { settingsBusiness } from './en/settingsBusiness'
import { settingsStorage } from './en/settingsStorage'
import { settingsWork } from './en/settingsWork'
import { shell } from './en/shell'
import { vocabulary } from './en/vocabulary'
import { workFolder } from './en/workFolder'
import type { LanguageTables } from './types'

export const en: LanguageTables = {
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
