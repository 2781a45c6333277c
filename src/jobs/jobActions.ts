import type { LucideIcon } from 'lucide-react'
import type { TextTable } from '../locales/types'
import type { EstimateRecord } from '../records/types/estimate'
import type { ReceiptRecord } from '../records/types/receipt'
import type { RentalAgreementRecord } from '../records/types/rental'
import type { MenuItem } from '../ui/Menu'

/** How an action stands in the row or the menu of one job. */
type ActionLook = Pick<MenuItem, 'label' | 'tone' | 'disabled' | 'hint' | 'note'> & {
  icon: LucideIcon
  /** Where a button with the whole label has no room. Still says what it does, never a state. */
  short?: string
}

/** Leads to a dialog or another place, whatever else the row is doing. */
type Opening = { open: (id: string) => void }

/** Takes its time. Until it has ended, this job starts nothing else that does. */
type Running = { run: (id: string) => Promise<unknown> }

/** Unfolds a choice. */
type Choosing<Shown> = { actions: readonly RowAction<Shown>[] }

/**
 * What can be done with a stored document from wherever it is listed. It gets the id: what the row
 * shows may be older than the stored one.
 */
export type RowAction<Shown> = {
  /** Nothing for a document that does not offer it. */
  describe: (shown: Shown, t: TextTable) => ActionLook | undefined
  /** The letter that stands for it while a row of the list has the focus. */
  key?: string
} & (Opening | Running | Choosing<Shown>)

export type JobAction = RowAction<EstimateRecord>

export type ReceiptAction = RowAction<ReceiptRecord>

export type RentalAction = RowAction<RentalAgreementRecord>

/** What can be done with several documents together. */
export type BatchAction<Shown = EstimateRecord> = {
  /** Disabled for a selection that it can't take; then the note says why. */
  describe: (shown: readonly Shown[], t: TextTable) => ActionLook
  /** Gets the ids in the order in which they were selected. */
  run: (ids: readonly string[]) => Promise<unknown>
}
