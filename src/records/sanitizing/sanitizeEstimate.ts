/*
 * Turns an imported value into a job, or refuses it. Cleaners by field name first limit the rates,
 * prices and names of the job and its payload, where undefined takes a field out; fitJobShape then
 * fits the remaining fields to their kinds. That order matters: a number in place of a panel's
 * technician is dropped by the first step, but could become text if the second came before it.
 */
import { getDefaultVatRate } from '../../engine/regions/regions'
import { isRecord, positiveRate, readNumber } from '../../engine/values'
import { stringOrEmpty } from '../../utils/texts'
import type { EstimateRecord } from '../types/estimate'
import {
  type Cleaner,
  clamped,
  clampedOrNone,
  cleanFields,
  type Fields,
  forEachField,
  numberEntries,
  onlyText,
  onlyTrue,
  rowLabel,
} from './fieldCleaning'
import { fitJobShape } from './jobShape'
import { sanitizeDocImportBatch } from './sanitizeDocImportBatch'
import { orNull } from './shape'

const extraPrice = clamped(0, 100_000, 0)

/** Older jobs hold rates and prices as text, and they are billed all the same. */
const fromText =
  (clean: Cleaner): Cleaner =>
  (value) =>
    clean(readNumber(value) ?? value)

/** Null means that nothing is pinned: a figure in its place would change the price of the job. */
const pinned = (clean: Cleaner): Cleaner => orNull(fromText(clean))

/**
 * Prices may be text, so '7' is kept as 7, while 'x' or a part without a name is left out. If no
 * part is usable, the result is an empty record and not undefined, unlike for the row lists.
 */
const partPrices: Cleaner = (value) => {
  if (!isRecord(value)) return undefined
  const prices = Object.entries(value).map(([part, price]) => [part, readNumber(price)] as const)
  const usable = prices.filter(([part, price]) => part !== '' && price !== undefined)
  return Object.fromEntries(usable.map(([part, price]) => [part, extraPrice(price)]))
}

/** Rows without a usable part go, and with the last row the list. */
const rows =
  (toRow: (row: Fields, label: string) => object | undefined): Cleaner =>
  (value) => {
    if (!Array.isArray(value)) return undefined
    const labelled = value.filter(isRecord).filter((row) => rowLabel(row) !== '')
    // A row that toRow turns down yields an empty list here, which flatMap removes.
    const clean = labelled.flatMap((row) => toRow(row, rowLabel(row)) ?? [])
    return clean.length > 0 ? clean : undefined
  }

/**
 * Builds a new row of label and price, so an id or other extra field is lost. An unreadable price
 * drops the row, but a price of 0 keeps it.
 */
const pricedRows = rows((row, label) => {
  const price = readNumber(row.price)
  return price === undefined ? undefined : { label, price: extraPrice(price) }
})

/**
 * An item is billed by aw or by amount, never both, and aw wins: aw 2000 with amount 5 leaves aw
 * 999. With neither above 0 the label alone stays.
 */
const removalItems = rows((row, label) => {
  const aw = positiveRate(readNumber(row.aw))
  const amount = positiveRate(readNumber(row.amount))
  if (aw) return { label, aw: Math.min(aw, 999) }
  return amount ? { label, amount: extraPrice(amount) } : { label }
})

/**
 * Names over 200 characters are dropped whole, not cut to a different name.
 */
const technicianNames: Cleaner = (value) =>
  typeof value === 'string' && value.length <= 200 ? value : undefined

const PAYLOAD_CLEANERS = {
  hourlyRateUsed: pinned(clamped(0, 1500, 145)),
  discountUsed: pinned(clamped(0, 100, 0)),
  consumablesOverride: pinned(clamped(0, 100_000, 0)),
  demontageRateUsed: pinned(clampedOrNone(0, 1500)),
  teilePreiseEnabled: onlyTrue,
  teileRabattApplies: onlyTrue,
  beschaedigteTeilePreise: partPrices,
  fremdleistungen: pricedRows,
  nebenkosten: pricedRows,
  fremdleistungenRabattApplies: onlyTrue,
  nebenkostenRabattApplies: onlyTrue,
  demontageItems: removalItems,
  docImportBatch: sanitizeDocImportBatch,
  vorbereitungTechniker: technicianNames,
  materialTechniker: technicianNames,
}

function sanitizePayload(payload: Fields, region: string) {
  // The VAT rate is set up here and not in PAYLOAD_CLEANERS, because its fallback depends on the
  // region of the job.
  cleanFields(payload, {
    mwstRateUsed: pinned(clamped(0, 100, getDefaultVatRate(region))),
    ...PAYLOAD_CLEANERS,
  })
  // Has to follow cleanFields, which takes out a list without usable rows. Otherwise the discount
  // flag would outlive the costs it applies to.
  if (!payload.fremdleistungen) delete payload.fremdleistungenRabattApplies
  if (!payload.nebenkosten) delete payload.nebenkostenRabattApplies
  for (const panels of [payload.panels, payload.customPanels]) {
    if (!Array.isArray(panels)) continue
    for (const panel of panels.filter(isRecord)) cleanFields(panel, { techniker: technicianNames })
  }
}

/**
 * With no usable share left the field goes, so that no empty record is stored.
 */
const technicianShares: Cleaner = (value) => {
  const entries = numberEntries(value) ?? []
  return entries.length > 0 ? Object.fromEntries(entries) : undefined
}

const transferLink: Cleaner = (link) => {
  if (!isRecord(link) || !stringOrEmpty(link.transferId)) return undefined
  // A link needs its transferId, but an unknown mode is no reason to lose it: it counts as
  // 'shared', and the other fields are copied along.
  return link.mode === 'full' || link.mode === 'shared' ? link : { ...link, mode: 'shared' }
}

const JOB_CLEANERS = {
  totalCHF: fromText(clamped(0, 10_000_000, 0)),
  technicianShareDerived: technicianShares,
  ...forEachField(['subBookedAt', 'externBilledAt', 'externBilledReason'], onlyText),
  ...forEachField(['transferredTo', 'transferOrigin'], transferLink),
}

/** Changes the given record; null when it is no job. */
export function sanitizeImportedEstimate(value: unknown): EstimateRecord | null {
  // The id has to be text already at this point, as it is not converted before the check.
  if (!isRecord(value) || !stringOrEmpty(value.id)) return null
  cleanFields(value, JOB_CLEANERS)
  if (isRecord(value.estimatePayload)) {
    // The region has not been fitted yet, so one that is no text is passed on as an empty string.
    sanitizePayload(value.estimatePayload, stringOrEmpty(value.region))
  }
  return fitJobShape(value)
}
