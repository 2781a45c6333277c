import { createQuestion } from '../app/state/createQuestion'
import type { FreedNumber } from '../data/numbering/freedInvoiceNumbers'

/** Whether a job shall really become an invoice. */
export const createInvoiceQuestion = createQuestion<null, boolean>(false)

/** A draft bills the same jobs already: it was broken off, or waits for its number. */
export const draftQuestion = createQuestion<null, 'issue' | 'another' | 'abort'>('abort')

type GapOffer = Pick<FreedNumber, 'deletedAt' | 'structural'> & {
  freedNumber: string
  nextNumber: string
}

/** Whether an invoice shall take a number that is free again; with "next-never" nobody is asked again. */
export const gapOffer = createQuestion<GapOffer, 'reuse' | 'next' | 'next-never' | 'abort'>('abort')
