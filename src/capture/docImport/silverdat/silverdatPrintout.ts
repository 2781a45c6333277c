import type { DentCounts } from '../../../engine/hail/panelAw'
import type { SizeBands } from '../documentTypes'
import type { findDvn } from './dvnTable'

/** What a calculation says, with all times in time units: a hundred to the hour. */

export type DentRow = {
  dvn: string
  entry: ReturnType<typeof findDvn>
  benennung: string
  /** The number of dents as printed. */
  anzahl: number | undefined
  /** Read from the lines below the row. */
  counts: DentCounts
  details: { n: number; op: '<' | '>'; mm: number }[]
  ze: number | undefined
  chf: number | undefined
  /** Somebody has typed the time. */
  manual: boolean
  printedQty: string
}

export type DentExtra = {
  label: string
  /** Place of the row that it belongs to; -1 for the set-up time. */
  parentIndex: number
  ze: number
  chf: number | undefined
  kind: 'aluminium' | 'glueTech' | 'other'
}

export type LabourRow = {
  dvn: string
  benennung: string
  ze: number
  chf: number | undefined
  /** The category, such as "K" for bodywork. */
  art?: string
}

export type PartRow = {
  kind: 'part' | 'nebenkosten' | 'group-header'
  dvn: string
  benennung: string
  anzahl: number | undefined
  /** Of a single one. */
  preis: number | undefined
  total: number | undefined
}

export type PaintRow = {
  stufe: string
  benennung: string
  std: number
  ze: number
  chf: number
  materialkosten?: number
}

export type RateLine = {
  label: string
  ze: number | undefined
  ratePerZe: number | undefined
  amount: number | undefined
  art?: string
}

export type PaintSummary = {
  /** Hours. */
  lohnZeit?: number
  /** By the hour. */
  lohnRate?: number
  lohnChf?: number
  lackmaterialChf?: number
  konstante?: number
  musterblech?: number
  entsorgung?: number
  summeLohn?: number
}

export type SilverdatTotals = {
  ersatzteile?: number
  kleinmaterial?: number
  summeErsatzteile?: number
  nebenkosten?: number
  summeNebenkosten?: number
  lsfr?: RateLine
  categories: RateLine[]
  summeArbeitsloehne?: RateLine
  summeLackierung?: number
  reparaturNetto?: number
  mehrwertsteuer?: number
  /** Percent. */
  steuersatz?: number
  reparaturBrutto?: number
  lack?: PaintSummary
}

export type SilverdatVehicle = {
  make?: string
  haupttyp?: string
  untertyp?: string
  licensePlate?: string
  vin?: string
  firstRegistration?: string
  kmStand?: string
}

export type SilverdatPrintout = {
  lsfr: DentRow[]
  bands: SizeBands | undefined
  lsfrExtras: DentExtra[]
  labour: LabourRow[]
  parts: PartRow[]
  lackierung: PaintRow[]
  bemerkungen: { dvn: string; benennung: string; text: string }[]
  totals: SilverdatTotals
  vehicle: SilverdatVehicle
  auftragsNr: string | undefined
  unit: 'ze' | 'std' | undefined
  /** Of its amounts, as far as it says. */
  currency: 'CHF' | 'EUR'
  /** Lines with a time or an amount that nobody has understood. */
  unrecognised: string[]
}
