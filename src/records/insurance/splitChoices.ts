import type { InsuranceSplitInput } from '../../engine/insuranceSplit'
import { readKnown } from '../../utils/readKnown'
import type { EstimateRecord } from '../types/estimate'
import type { InsuranceWorkflow } from '../types/insuranceWorkflow'

/** What the user decides about who pays. */
export type SplitChoices = Required<
  Pick<
    InsuranceWorkflow,
    'deductibleMode' | 'workshopAbsorptionType' | 'workshopAbsorptionValue' | 'vatMode'
  >
> & { selbstbehalt: number }

/** Only a company reclaims VAT. */
const guessVatMode = ({ customerSnapshot }: Pick<EstimateRecord, 'customerSnapshot'>) =>
  customerSnapshot?.customerType === 'company' ? 'company_full_deduction' : 'private'

/** As chosen so far. Nobody is billed by a choice that the screen can't show. */
export const readSplitChoices = (
  job: Pick<EstimateRecord, 'customerSnapshot' | 'selbstbehalt'>,
  insuranceCase: InsuranceWorkflow | undefined,
): SplitChoices => ({
  selbstbehalt: job.selbstbehalt ?? 0,
  deductibleMode:
    readKnown(['full', 'partial_absorb', 'full_absorb'], insuranceCase?.deductibleMode) ?? 'full',
  workshopAbsorptionType:
    readKnown(['fixed', 'percent'], insuranceCase?.workshopAbsorptionType) ?? 'fixed',
  workshopAbsorptionValue: insuranceCase?.workshopAbsorptionValue ?? 0,
  vatMode:
    readKnown(['private', 'company_full_deduction'], insuranceCase?.vatMode) ?? guessVatMode(job),
})

/** What a replacement car adds to a split: nothing as long as its price isn't known. */
export function getRentalShare(
  rental: { grossTotal?: number; netTotal?: number; vatRate?: number } | undefined,
  billedTo: 'insurance' | 'customer' | 'none',
): InsuranceSplitInput['rental'] {
  const { grossTotal, netTotal, vatRate } = rental ?? {}
  if (billedTo === 'none' || grossTotal === undefined || netTotal === undefined) return undefined
  return { billedTo, grossTotal, netTotal, vatRate }
}
