import type { OperatorSignature } from '../records/types/stamp'
import { useSettings } from '../storage/stores/settings'

/** The workshop's own signature as it is at this moment, for a paper that a customer signs. */
export function getOperatorSignature(): OperatorSignature {
  const settings = useSettings.getState()
  const operatorSignature = settings.receiptOperatorSignature?.trim()
  if (!operatorSignature) return {}
  const isTyped = settings.receiptOperatorSignatureType === 'typed'
  return {
    operatorSignature,
    operatorSignatureType: isTyped ? 'typed' : 'canvas',
    operatorSignedBy: settings.receiptOperatorSignedBy || settings.company || '',
  }
}
