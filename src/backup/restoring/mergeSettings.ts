import { isOtherBusiness } from '../../records/otherBusiness'
import type { AppSettings } from '../../records/types/settings'
import { countUnderPrefixes } from '../../storage/numbering/numberSeries'
import { findSetHere, isUnset, newBusinessSettings } from '../../storage/stores/setHere'
import { layChanges } from '../../utils/layChanges'
import { pickFields } from '../../utils/pickFields'
import { hasCompanyData } from '../../vault/scan/scanSettings'

type Field = keyof AppSettings

/** What concerns the device or its folder: where a file comes from, none of it is true here. */
const OF_DEVICE =
  /^(last[A-Z]|experimental|companion|android|settingsUpdatedAt|photoStorage|docScanKeyProvider|(smtp|imap)PassOwner)|(Done(V\d+)?|PromptShown)$/

/** One account: the QR bill would print the QR-IBAN of an old bank beside the new IBAN. */
const ACCOUNT: readonly Field[] = [
  ...(['iban', 'qrIban', 'qrCreditorName', 'bankName', 'swift'] as const),
  ...(['accountNumber', 'bsbNumber', 'accountName'] as const),
]

/** People with what belongs to them, which no work folder holds. */
const TEAMS: readonly (readonly [Field, ...Field[]])[] = [
  ['technicians', 'technicianPayoutPercent'],
  [
    'demontageTechnicians',
    ...(['defaultDemontageTechniker', 'demontageHourlyRate', 'demontagePayoutPercent'] as const),
  ],
]

const compact = (text = '') => text.replace(/\s/g, '')

const hasOtherAccount = (set: Partial<AppSettings>, file: AppSettings) =>
  (['iban', 'qrIban', 'accountNumber'] as const).some(
    (field) => set[field] && compact(set[field]) !== compact(file[field]),
  )

/** Those of the file, but for what was set here. */
function completeSettings(now: AppSettings, file: AppSettings): AppSettings {
  const set = findSetHere(now)
  const isLeftOut = (name: Field) =>
    OF_DEVICE.test(name) || (ACCOUNT.includes(name) && hasOtherAccount(set, file))
  const told = Object.entries(file).filter(
    ([name, value]) => !(isUnset(value) && name in now) && !isLeftOut(name as Field),
  )
  const untouched = newBusinessSettings(now)
  return layChanges({ ...now, ...Object.fromEntries(told) }, untouched, { ...untouched, ...set })
}

function fillTeams(now: AppSettings, file: AppSettings): AppSettings {
  const set = findSetHere(now)
  const missing = TEAMS.filter(([list]) => !set[list] && !isUnset(file[list])).flat()
  return { ...now, ...pickFields(file, missing) }
}

/**
 * A new computer needs the rates and numbers of the file. A business at work keeps its settings: whoever
 * fetches one lost job would print the account of last year. `hadRecords` tells of the moment when the
 * restore began.
 */
export function mergeSettings(now: AppSettings, file: AppSettings, hadRecords: boolean) {
  const isOther = isOtherBusiness(now, file)
  if (!isOther && !(hadRecords && hasCompanyData(now))) {
    return {
      settings: countUnderPrefixes(completeSettings(now, file), [now, file]),
      areKept: false,
    }
  }
  return { settings: isOther ? now : fillTeams(now, file), areKept: true }
}
