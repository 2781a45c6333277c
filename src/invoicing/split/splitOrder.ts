import type { InsuranceSplitResult } from '../../engine/insuranceSplit'
import type { SplitChoices } from '../../records/insurance/splitChoices'

/** Who pays how much. */
export type SplitSums = Pick<
  InsuranceSplitResult,
  'insuranceAmount' | 'effectiveCustomerAmount' | 'workshopAbsorptionAmount'
>

export type SplitOrder = {
  jobId: string
  choices: SplitChoices
  /** Of the insurer; without one his head office. */
  officeId?: string | undefined
  /** The replacement car that goes along. */
  car?:
    | {
        agreementId: string
        billedTo: 'insurance' | 'customer'
        /** The user knows that the report has a car in its price already. */
        parkSurchargeOverride?: boolean | undefined
      }
    | undefined
  /** As the screen shows them: nobody is billed with others. */
  expected: SplitSums
}
