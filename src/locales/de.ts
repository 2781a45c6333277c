/*
 * Gathers the German wording of the whole system into one flat object by spreading the section
 * tables into it, then hands it on as the German language tables. The spreads run top to bottom,
 * so where two sections share a key the later one silently replaces the earlier: a key in `claims`
 * would win over the same key in `invoicing`. `labels` is the one import that is not spread.
 */
import { addressBook } from './de/addressBook'
import { analytics } from './de/analytics'
import { arrivals } from './de/arrivals'
import { assigning } from './de/assigning'
import { auditLog } from './de/auditLog'
import { backup } from './de/backup'
import { capture } from './de/capture'
import { claims } from './de/claims'
import { demoAndHelp } from './de/demoAndHelp'
import { documents } from './de/documents'
import { editor } from './de/editor'
import { history } from './de/history'
import { host } from './de/host'
import { invoicing } from './de/invoicing'
import { jobFiles } from './de/jobFiles'
import { labels } from './de/labels'
import { lists } from './de/lists'
import { phone } from './de/phone'
import { receipts } from './de/receipts'
import { receiving } from './de/receiving'
import { settingsBusiness } from './de/settingsBusiness'
import { settingsStorage } from './de/settingsStorage'
import { settingsWork } from './de/settingsWork'
import { shell } from './de/shell'
import { vocabulary } from './de/vocabulary'
import { workFolder } from './de/workFolder'
import type { LanguageTables } from './types'

/** Every text of the system; the keys of the other languages are made from these. */
export const germanTexts = {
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
}

/**
 * `labels` travels beside the texts, so a label may share a key with a text without replacing it.
 * The type is declared here and not on `germanTexts`, which therefore keeps its exact keys for the
 * other languages to be derived from.
 */
export const de: LanguageTables = { t: germanTexts, pdfFullLabels: labels }
