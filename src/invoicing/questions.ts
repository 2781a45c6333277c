import type { InsurerShare } from '../jobs/insurance/readInsurerShare'
import type { InvoiceRecord } from '../records/types/invoice'
import { createQuestion } from '../state/createQuestion'
import { createTarget } from '../state/createTarget'
import type { FreedNumber } from '../storage/numbering/freedInvoiceNumbers'

export type Doubts = {
  /** What the invoice would lack, and where it is entered. */
  missing: readonly { label: string; onClick: () => void }[]
  /** Who was to pay how much of it. */
  insurers: readonly InsurerShare[]
  /** Another workshop bills a part of it. */
  isShared: boolean
}

/** Whether jobs shall really become an invoice. */
export const createInvoiceQuestion = createQuestion<Doubts, boolean>(false)

/** A draft bills the same jobs already: it was broken off, or waits for its number. */
export const draftQuestion = createQuestion<null, 'issue' | 'another' | 'abort'>('abort')

/** What a customer knows that he owes, from a paper with this number. */
export type ToldPrice = { number: string | undefined; amount: string; wasLiable: boolean }

/** Whether a bill has VAT like the price that its customer was told, or as the business bills by now. */
export const vatStatusQuestion = createQuestion<ToldPrice, 'as before' | 'as today'>('as before')

type GapOffer = Pick<FreedNumber, 'deletedAt' | 'structural'> & {
  freedNumber: string
  nextNumber: string
}

/** Whether an invoice shall take a number that is free again; with "next-never" nobody is asked again. */
export const gapOffer = createQuestion<GapOffer, 'reuse' | 'next' | 'next-never' | 'abort'>('abort')

type MissingShare = {
  /** Of the jobs for which the terms of their principal give nothing. */
  numbers: readonly string[]
  currency: string
  principal: string
  /** What they bring under a share in percent, in the same order. */
  preview: (percentage: number) => readonly number[]
}

/** Which share was agreed with a principal. Nothing when the user gave up. */
export const missingShareQuestion = createQuestion<MissingShare, number | undefined>(undefined)

type Cancellation = {
  id: string
  /** Of all that is cancelled with it. */
  numbers: string
  /** By its credit notes, which go too: a new invoice asks for that again. Empty where none can follow. */
  credited: string
  isCreditNote: boolean
  /** A new invoice can be made of the same jobs. */
  isReplaceable: boolean
  /** Proposed at first. */
  after: 'nothing' | 'replace' | 'edit'
}

/** Why an invoice is cancelled. */
export const invoiceCancellation = createTarget<Cancellation>()

/** How much of an invoice is taken back, and why. */
export const creditNoteTarget = createTarget<InvoiceRecord>()
