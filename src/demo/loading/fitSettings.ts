import { applyRegionDefaults } from '../../engine/regions/regionDefaults'
import { regionDocumentLanguage } from '../../engine/regions/regionDocumentLanguage'
import { getVatRatePercent, resolveRegionLanguage } from '../../engine/regions/regions'
import type { RegionCode } from '../../engine/types'
import { dedupeTechnicianNames } from '../../records/jobs/technicianNames'
import type { AppSettings } from '../../records/types/settings'
import { invoiceCounterFields } from '../../storage/numbering/invoiceNumbers'
import { changeRegion } from '../../storage/stores/changeRegion'
import { generateUUID } from '../../utils/uuid'

/** Written in German; in other languages the application has texts of its own. */
const MAIL_TEXTS = [
  'Rapport',
  'Park',
  'KVA',
  'Rechnung',
  'Zahlungserinnerung',
  '1Mahnung',
  '2Mahnung',
  'Gutschrift',
].flatMap((kind) => [`emailSubject${kind}`, `emailBody${kind}`])

const GERMAN_CUSTOMER = 'Kunde'

function inLanguage(settings: AppSettings, customerWord: string): AppSettings {
  const toWord = (name: string) => (name === GERMAN_CUSTOMER ? customerWord : name)
  const texts = new Set([...MAIL_TEXTS, 'emailFooter'])
  const left = Object.entries(settings).filter(([name]) => !texts.has(name))
  const { demontageTechnicians = [], defaultDemontageTechniker = '' } = settings
  return {
    ...Object.fromEntries(left),
    demontageTechnicians: demontageTechnicians.map(toWord),
    defaultDemontageTechniker: toWord(defaultDemontageTechniker),
  }
}

/** A set that was played in an earlier year goes on with the first number of this one. */
function beginYear({ invoicePrefix = '' }: AppSettings): Partial<AppSettings> {
  const year = String(new Date().getFullYear() % 100).padStart(2, '0')
  const prefix = invoicePrefix.replace(/\d\d(?=-$)/, year)
  return prefix === invoicePrefix ? {} : { invoicePrefix: prefix, ...invoiceCounterFields(1, 3) }
}

type Reader = {
  /** What the user reads. */
  language: string | undefined
  /** What a customer is called there. */
  customerWord: string
}

/** The settings of a demo business as those of the region and language in which it is shown. */
export function fitSettings(
  own: AppSettings,
  region: RegionCode,
  { language: read, customerWord }: Reader,
): AppSettings {
  const language = resolveRegionLanguage(region, read)
  const documentLanguage = regionDocumentLanguage(region, language)
  const { technicians, invoiceClosingText, ...settings } = applyRegionDefaults(
    own.region === region ? own : changeRegion(own, region),
    { reseedRates: false },
  )
  const shown = language === 'de' ? settings : inLanguage(settings, customerWord)
  return {
    ...shown,
    ...beginYear(own),
    region,
    vatRate: getVatRatePercent(region),
    language,
    documentLanguage: documentLanguage === language ? 'auto' : documentLanguage,
    documentLanguageOfRegion: true,
    // Customers read it.
    ...(documentLanguage === own.language && { invoiceClosingText }),
    ...(region === 'CH' && { qrSlipEnabled: true }),
    technicians: dedupeTechnicianNames(technicians) ?? technicians,
    demontageTechnicians:
      dedupeTechnicianNames(shown.demontageTechnicians) ?? shown.demontageTechnicians,
    // Two installations must never send under the same one.
    subSenderId: generateUUID(),
  }
}
