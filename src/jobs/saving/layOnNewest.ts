import {
  findChangedParts,
  mixFields,
  sameContent,
  walkParts,
} from '../../records/merging/fieldRules'
import type { PartValue } from '../../records/merging/mergeCopies'
import { RECORD_PARTS, withoutCopies } from '../../records/merging/recordParts'
import type { EstimateRecord, JobPayload } from '../../records/types/estimate'
import type { OpenJob } from '../../state/openJob'
import { patchFields } from '../../utils/patchFields'
import { pickFields } from '../../utils/pickFields'
import { getEditorPayload } from '../openRecord'
import { listPinnedRates } from './pinRates'

/** What is entered in the editor; the rest of the record is kept by every save. */
type Entries = { estimatePayload: JobPayload; selbstbehalt: number | undefined }

/** As the job was opened, as it is in the editor, and as it is stored by now. */
type States = { opened: Entries; own: Entries; stored: Entries }

/** The same was changed here and elsewhere, each time to something else. */
export type Clash = { parts: readonly string[]; own: PartValue; other: PartValue }

const RULES = RECORD_PARTS.estimates

/** The rates of a job are those of its customer: nobody is billed by the rates of another one. */
const DECIDED_TOGETHER = ['customer', 'entries']

const entriesOf = (record: EstimateRecord): Entries => ({
  estimatePayload: getEditorPayload(record),
  selbstbehalt: record.selbstbehalt,
})

const findChanges = (before: Entries, after: Entries) =>
  findChangedParts(RULES, withoutCopies(before), withoutCopies(after))

/**
 * Rates that another save has pinned are nobody's change either. They count as if they had always
 * been there, except for a customer or tariff that was chosen here: for those they are found anew.
 */
function settleRates(states: States): States {
  const { estimatePayload: opened } = states.opened
  const { estimatePayload: own } = states.own
  const { estimatePayload: stored } = states.stored
  const rates = listPinnedRates(stored, [opened, own])
  if (rates.length === 0) return states
  const isPricedAlike = own.customerId === opened.customerId && own.profileId === opened.profileId
  const settled = pickFields(isPricedAlike ? stored : opened, rates)
  const settle = (entries: Entries): Entries => ({
    ...entries,
    estimatePayload: patchFields(entries.estimatePayload, settled),
  })
  return {
    opened: settle(states.opened),
    own: settle(states.own),
    stored: settle(states.stored),
  }
}

/** What two states hold of each part in which they differ. */
function listDifferences(own: Entries, other: Entries) {
  const differences = new Map<string, Omit<Clash, 'parts'>>()
  walkParts(RULES, own, other, (part, path, a, b) => {
    if (sameContent(a, b)) return
    const { own: ofOwn, other: ofOther } = differences.get(part) ?? {}
    const values = { own: { ...ofOwn, [path]: a }, other: { ...ofOther, [path]: b } }
    differences.set(part, values)
  })
  return differences
}

function listClashes(own: Entries, stored: Entries, isChangedByBoth: (part: string) => boolean) {
  const differences = listDifferences(withoutCopies(own), withoutCopies(stored))
  const parts = [...differences.keys()].filter(isChangedByBoth)
  const together = DECIDED_TOGETHER.filter((part) => differences.has(part))
  const isTogether = together.some((part) => parts.includes(part))
  const alone = parts.filter((part) => !DECIDED_TOGETHER.includes(part)).map((part) => [part])
  return (isTogether ? [together, ...alone] : alone).map((group): Clash => {
    const values = group.map((part) => differences.get(part))
    return {
      parts: group,
      own: Object.assign({}, ...values.map((value) => value?.own)),
      other: Object.assign({}, ...values.map((value) => value?.other)),
    }
  })
}

/**
 * The open job as if it had been opened just now, with all that was entered since. What others have
 * stored meanwhile stands, unless it was changed here too: then the own value does, or that of
 * `fromOthers`.
 */
export function layOnNewest(
  job: OpenJob,
  newest: EstimateRecord | undefined,
  fromOthers: readonly Clash[] = [],
): { job: OpenJob; clashes: readonly Clash[] } {
  if (!newest || !job.openRecord) return { job, clashes: [] }
  const typed = { estimatePayload: job.currentEstimate, selbstbehalt: job.selbstbehalt }
  const { opened, own, stored } = settleRates({
    opened: entriesOf(job.openRecord),
    own: typed,
    stored: entriesOf(newest),
  })
  const changedByOthers = findChanges(opened, stored)
  if (changedByOthers.size === 0 && own === typed) {
    return { job: { ...job, openRecord: newest }, clashes: [] }
  }
  const changedHere = findChanges(opened, own)
  const isChangedByBoth = (part: string) => changedHere.has(part) && changedByOthers.has(part)
  const clashes = listClashes(own, stored, isChangedByBoth)
  const asked = new Set(clashes.flatMap(({ parts }) => parts))
  const taken = new Set(fromOthers.flatMap(({ parts }) => parts))
  const mixed = mixFields(RULES, own, stored, (part) =>
    asked.has(part) ? taken.has(part) : changedByOthers.has(part) && !changedHere.has(part),
  ) as Entries
  return {
    job: {
      ...job,
      currentEstimate: mixed.estimatePayload,
      selbstbehalt: mixed.selbstbehalt,
      openRecord: newest,
      originalDocumentType: newest.estimatePayload?.documentType ?? job.originalDocumentType,
    },
    clashes,
  }
}
