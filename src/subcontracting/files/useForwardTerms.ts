/*
 * Works out the terms for taking over a forwarded report and holds the two texts that the user
 * types for them. Standing terms come first, then fixed ones for a job that is already here, and
 * only then the typed share. Nothing is stored: the terms are derived anew with each render.
 */
import { useState } from 'react'
import type { ForwardTerms } from '../../jobs/partnerFiles/forwardTerms'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { parsePercentInput, percentagePaymentModel } from '../../records/subPayment/agreedPercent'
import type { Affected } from './findAffected'
import type { PartnerFileHandlers } from './partnerHandlers'

const USUAL_DAYS = 30

function readDays(typed: string) {
  // A comma counts as decimal point: "14,5" gives 15. An empty field becomes 0 and "abc" becomes
  // NaN, and both end as 30 days, as does "0,4", which rounds to 0.
  const days = Math.round(Number(typed.trim().replace(',', '.')))
  return Number.isFinite(days) && days > 0 ? days : USUAL_DAYS
}

export type ForwardEntry = {
  /** Missing until a share was entered. */
  terms: ForwardTerms | undefined
  /** They hold for the principal anyway. */
  isStanding: boolean
  isAsked: boolean
  currency: string
  percentText: string
  setPercentText: (text: string) => void
  daysText: string
  setDaysText: (text: string) => void
}

/** For what the report of another subcontractor is taken over. Asked only once for each principal. */
export function useForwardTerms(
  { kind, manifest }: PartnerFile,
  { resolveForwardTermsContext }: PartnerFileHandlers,
  affected: Affected | undefined,
): ForwardEntry {
  const [percentText, setPercentText] = useState('')
  const [daysText, setDaysText] = useState('')
  const isForward = kind === 'forward'
  const context = isForward ? resolveForwardTermsContext?.(manifest) : undefined
  const currency = context?.currency || manifest.forwardOrigin?.rateSnapshot?.currency || 'CHF'
  const standing = context?.standingTerms
  const isUpdate = affected?.target !== undefined

  function getTerms(): ForwardTerms | undefined {
    if (!isForward) return undefined
    if (standing) return { ...standing, currency }
    // An update is never asked about, so it takes 100 percent; a share that cannot be read leaves
    // the terms undefined.
    const percent = isUpdate ? 100 : parsePercentInput(percentText)
    if (percent === undefined) return undefined
    const paymentModel = percentagePaymentModel(percent)
    return isUpdate
      ? { source: 'standing', paymentModel, paymentTermsDays: USUAL_DAYS, currency }
      : {
          source: 'entered',
          paymentModel,
          parkPaymentModel: paymentModel,
          paymentTermsDays: readDays(daysText),
          currency,
        }
  }

  // For an update both flags are false although terms are there: nothing is asked, and nothing is
  // reported as standing.
  return {
    terms: getTerms(),
    isStanding: isForward && !isUpdate && standing !== undefined,
    isAsked: isForward && !isUpdate && !standing,
    currency,
    percentText,
    setPercentText,
    daysText,
    setDaysText,
  }
}
