import type { SupportOperation, SupportScript } from '../scripts/supportScript'
import { aimOf } from './aimOf'
import { counterText } from './counterText'

export type SupportOperationPreview = {
  opIndex: number
  op: SupportOperation['op']
  /** What the operation aims at, as people know it. */
  target: string
  /** How many records it would change. */
  willAffect: number
}

async function describe(operation: SupportOperation) {
  if (operation.op === 'collectReport') {
    return { target: operation.sections.join(), willAffect: 0 }
  }
  if (operation.op === 'setInvoiceNextNumber') {
    return { target: counterText(operation), willAffect: 1 }
  }
  const { target, ids } = await aimOf(operation)
  return { target, willAffect: ids.length }
}

/** What each operation would find now. It only reads. */
export async function previewSupportScript({ operations }: SupportScript) {
  const previews: SupportOperationPreview[] = []
  for (const [opIndex, operation] of operations.entries()) {
    previews.push({ opIndex, op: operation.op, ...(await describe(operation)) })
  }
  return previews
}
