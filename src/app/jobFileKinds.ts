import type { JobFileKind } from '../jobFiles/opening/jobFileKind'
import { transferFiles } from '../jobFiles/takeOver/transferFiles'
import {
  importCorrection,
  tellCorrectionImpact,
} from '../subcontracting/corrections/importCorrection'
import { createPartnerFiles } from '../subcontracting/files/createPartnerFiles'
import { importDelegation, importTerms } from '../subcontracting/receiving/importDelegation'
import {
  importForwarded,
  resolveForwardTermsContext,
} from '../subcontracting/receiving/importForwarded'
import { importReceivedJob } from '../subcontracting/receiving/importReceivedJob'
import { importSubReport } from '../subcontracting/subReports/importSubReport'
import { importCompletion } from '../subcontracting/takingBack/importCompletion'
import { confirmPartnerKey, storePartnerKey } from '../subcontracting/takingBack/partnerKeys'

/** What other workshops send. The first that knows a file opens it. */
export const JOB_FILE_KINDS: readonly JobFileKind[] = [
  transferFiles,
  createPartnerFiles({
    onImport: {
      job: importReceivedJob,
      delegation: importDelegation,
      terms: importTerms,
      forward: importForwarded,
      sub_originated: importSubReport,
      correction: importCorrection,
      completion: importCompletion,
    },
    resolveForwardTermsContext,
    assessCorrectionInvoice: tellCorrectionImpact,
    onStoreEncryptionKey: storePartnerKey,
    onKeyConfirmed: confirmPartnerKey,
  }),
]
