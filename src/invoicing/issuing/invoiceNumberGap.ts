/*
 * Looks for a freed number below the next regular one and asks whether the new invoice takes it.
 * The caller gets the choice back as a plain result and has to claim the number itself. Numbers
 * that were declined are kept in a set, which the search leaves out from then on.
 */
import {
  buildInvoiceNumberTombstoneFields,
  type FreedNumber,
  findReusableInvoiceNumber,
} from '../../storage/numbering/freedInvoiceNumbers'
import {
  formatInvoiceNumber,
  invoicePrefixOf,
  numberStem,
} from '../../storage/numbering/invoiceNumbers'
import { generateInvoiceNumber } from '../../storage/numbering/nextInvoiceNumber'
import { noteDeletion } from '../../storage/repository/noteDeletion'
import { useSettings } from '../../storage/stores/settings'
import { gapOffer } from '../questions'

/** Until the application is closed. */
const passedOver = new Set<number>()

async function findOffer() {
  try {
    const settings = useSettings.getState()
    const prefix = invoicePrefixOf(settings)
    const next = await generateInvoiceNumber()
    const freed = await findReusableInvoiceNumber(numberStem(prefix), {
      exclude: passedOver,
      includeStructuralGaps: settings.offerExistingInvoiceGaps === true,
      upperBound: next.safeCounter,
    })
    // Only a number the counter has passed is a gap: with the counter at 18, 17 can be offered and
    // 18 cannot.
    if (!freed || freed.numericPart >= next.safeCounter) return undefined
    const freedNumber = formatInvoiceNumber(prefix, freed.numericPart, next.padWidth)
    return { freed, freedNumber, nextNumber: next.number, prefix }
  } catch (failure) {
    // A failed search counts as no offer, so the invoice goes on with the regular number.
    console.warn('[invoicing] freed numbers were not looked for', failure)
    return undefined
  }
}

/** Asks whether a new invoice shall close a gap in the series. Nothing is given out yet. */
export async function offerInvoiceNumberGap(): Promise<{
  aborted?: boolean
  reuseGap?: FreedNumber
}> {
  const offer = await findOffer()
  // An empty result stands for the regular number, here as well as after 'next'.
  if (!offer) return {}
  const { freed, freedNumber, nextNumber, prefix } = offer
  const { deletedAt, structural, numericPart } = freed
  const question = { freedNumber, nextNumber, deletedAt, ...(structural && { structural }) }
  const answer = await gapOffer.ask(question)
  if (answer === 'abort') return { aborted: true }
  if (answer === 'reuse') return { reuseGap: freed }
  // Both ways of declining end here. 'next' lasts for this session, while 'next-never' is also
  // stored with the deletion, under the freed number.
  passedOver.add(numericPart)
  if (answer === 'next-never' && !structural) {
    await noteDeletion({
      type: 'invoice',
      id: freed.tombstoneId,
      // It is about the number: an invoice that came back since then stays.
      seen: {},
      label: freedNumber,
      ...buildInvoiceNumberTombstoneFields(freedNumber, prefix, false),
    })
  }
  return {}
}
