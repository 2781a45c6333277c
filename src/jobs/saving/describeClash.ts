/*
 * Puts into words what two versions of a job disagree on, so that the user can choose between
 * them. describeClash finds a label and a writer for the clashing paths, writes both sides and
 * keeps the fields whose texts differ; if none is left, the totals of the two outcomes are shown.
 * findJobField also serves the list of changed values, which has no clash at hand.
 */
import type { ValueChoice } from '../../dialogs/valueQuestion'
import { DOCUMENT_TYPE_DEFS } from '../../engine/documentTypes'
import { formatDate, formatMoney, getPanelLabel } from '../../engine/format'
import { getDentCounts } from '../../engine/hail/panelAw'
import { tariffProfileLabel } from '../../engine/profiles'
import { isRecord, ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { getJobCurrencyFormat } from '../../records/jobs/jobCurrency'
import { JOB_FIELDS, VEHICLE_LABELS } from '../../records/jobs/jobFields'
import type { EstimateRecord } from '../../records/types/estimate'
import { writeNumberText } from '../../ui/numberText'
import type { Clash } from './layOnNewest'

/** The job as it would be stored with all of the one and all of the other values. */
type Outcomes = { own: EstimateRecord; other: EstimateRecord }

type Side = keyof Outcomes

type Field = {
  label: string
  /** Nothing where a value can't be said in a few words. */
  write: (value: unknown, outcome: EstimateRecord) => string | undefined
}

const NOTHING = '–'

const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text)

/**
 * A missing value or an empty string becomes the dash. Objects, lists and booleans give undefined,
 * which makes describeClash drop the field.
 */
function writeValue(value: unknown, { region = 'CH' }: EstimateRecord) {
  if (typeof value === 'number') return writeNumberText(value, { region, decimals: 2 }, false)
  if (typeof value === 'string') return isDay(value) ? formatDate(value) : value || NOTHING
  return value === undefined || value === null ? NOTHING : undefined
}

function writeDents(panel: unknown, t: TextTable) {
  if (!isRecord(panel)) return NOTHING
  const { small, medium, large } = getDentCounts(panel)
  const counts = [
    [small, t.dentSmall],
    [medium, t.dentMedium],
    [large, t.dentLarge],
  ] as const
  // Counts of 12, 2 and 0 give two parts, as the zero is left out. A panel without dents gives an
  // empty text, which counts as not told.
  return counts.flatMap(([count, size]) => (count > 0 ? `${count} ${size}` : [])).join(', ')
}

/** What is stored under names that nobody reads. */
const writeCodes: { [name: string]: ((code: string, t: TextTable) => string) | undefined } = {
  profileId: tariffProfileLabel,
  documentType: (type, t) => ownEntry(t, ownEntry(DOCUMENT_TYPE_DEFS, type)?.nameKey) ?? type,
}

/**
 * A path with a third part, such as estimatePayload.panels.hood, is taken for a panel, except
 * under vehicle. One side may lack the panel, so the label comes from whichever side holds a
 * record.
 */
function findField(path: string, { own, other }: Clash, t: TextTable) {
  const [, name, ...inner] = path.split('.')
  if (inner.length === 0 || name === 'vehicle') return findJobField(path, t)
  const panel = [own[path], other[path]].find(isRecord) ?? {}
  return { label: getPanelLabel(panel, t), write: (value: unknown) => writeDents(value, t) }
}

/** By its path in the record. */
export function findJobField(path: string, t: TextTable): Field | undefined {
  const [root = '', name = '', ...inner] = path.split('.')
  if (root === 'selbstbehalt') return { label: t.selbstbehalt, write: writeValue }
  const key =
    name === 'vehicle' ? ownEntry(VEHICLE_LABELS, inner[0]) : ownEntry(JOB_FIELDS, name)?.label
  // The value here is an id, so the name is read from the outcome and the value is ignored.
  if (key === 'kunde') return { label: t.kunde, write: (_, job) => job.customerName || NOTHING }
  const writeCode = ownEntry(writeCodes, name)
  return (
    key && {
      label: t[key],
      write: (value, job) =>
        writeCode && typeof value === 'string' ? writeCode(value, t) : writeValue(value, job),
    }
  )
}

/** Names what differs. Where that takes too many words, the total tells the difference. */
export function describeClash(
  clash: Clash,
  outcomes: Outcomes,
  t: TextTable,
): Omit<ValueChoice, 'who'> {
  const fields = Object.keys(clash.own).flatMap((path) => {
    const field = findField(path, clash, t)
    const write = (side: Side) => field?.write(clash[side][path], outcomes[side])
    return field ? [{ label: field.label, own: write('own'), other: write('other') }] : []
  })
  // Equal texts would give the user nothing to choose by: hoods that differ only in aluminium read
  // the same on both sides and are dropped.
  const isTold = ({ own, other }: (typeof fields)[number]) => own && other && own !== other
  // Keyed by label, so of several fields with the same label the last one is kept.
  const told = [...new Map(fields.filter(isTold).map((field) => [field.label, field])).values()]
  const writeTotal = ({ totalCHF = 0, ...job }: EstimateRecord) =>
    `${t.total} ${formatMoney(totalCHF, getJobCurrencyFormat(job))}`
  const write = (side: Side) =>
    told.map((field) => field[side]).join(', ') || writeTotal(outcomes[side])
  // With nothing told, the labels of all fields found go with the totals. If no path has a field
  // either, the general label below is used.
  const labels = new Set((told.length > 0 ? told : fields).map(({ label }) => label))
  return {
    label: [...labels].join(', ') || t.damageInput,
    own: write('own'),
    other: write('other'),
  }
}
