import type { ChosenValue } from '../../dialogs/valueQuestion'
import { changeStoredInvoice } from '../../jobs/changeStoredInvoice'
import { changeStoredJob } from '../../jobs/changeStoredJob'
import { changeStoredReceipt, changeStoredRental } from '../../jobs/changeStoredReceipt'
import type { StoredChange } from '../../jobs/writeChange'
import { layPart } from '../../records/merging/layPart'
import type { StampedRow } from '../../records/merging/mergeCopies'
import { isStillOpen } from '../../records/merging/questions'
import type { StampedTable } from '../../records/merging/recordParts'
import type { SideTable } from '../../records/recordFacts'
import type { EstimateRecord } from '../../records/types/estimate'
import { changeSideRow } from '../../storage/repository/changeSideRow'
import {
  closeQuestion,
  readOpenQuestion,
  settleQuestion,
} from '../../storage/repository/openQuestions'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { changeLook, isAboutAttached } from './attachedQuestion'
import { layOnJob, lostValue, type VaultConflict } from './vaultConflict'

type ChangeStored = (id: string, change: StoredChange<StampedRow>) => Promise<unknown>

/** No dialog of the application changes these rows by such a road, and none has them open. */
const onSideRow =
  (table: SideTable): ChangeStored =>
  (id, { check, change, decided = [] }) =>
    changeSideRow(
      table,
      id,
      (row) => {
        check?.(row)
        return change(row)
      },
      { changedBeside: decided },
    )

const CHANGE_STORED: { readonly [Table in StampedTable]: ChangeStored } = {
  estimates: changeStoredJob as ChangeStored,
  invoices: changeStoredInvoice as ChangeStored,
  receipts: changeStoredReceipt as ChangeStored,
  rentalAgreements: changeStoredRental as ChangeStored,
  assignments: onSideRow('assignments'),
  insurance_workflows: onSideRow('insurance_workflows'),
  sub_assignments: onSideRow('sub_assignments'),
  sub_billing_statements: onSideRow('sub_billing_statements'),
}

/** Somebody has saved the same since: that was the answer. */
class AnsweredError extends Error {}

/**
 * An ordinary save of what was in question, on the record as it stands by now. Who confirms the value
 * that stands has decided too, and no other device asks again. False where somebody has entered another
 * value meanwhile: that one stays.
 */
export async function answerConflict(conflict: VaultConflict, chosen: ChosenValue) {
  const { table, id, defaultChoice, label, number } = conflict
  // Other changes of the record may have come in while the user thought about it.
  const waiting = await Promise.all(conflict.questions.map(readOpenQuestion))
  const questions = waiting.filter((question) => question !== undefined)
  if (questions.length < waiting.length) return false
  const t = currentTexts()
  const isConfirmed = chosen === defaultChoice
  const [kept, lost] =
    chosen === 'own' ? [conflict.own, conflict.other] : [conflict.other, conflict.own]
  let isDecided = true
  const isOfJob = !questions.some(isAboutAttached)
  const lay = (row: StampedRow) =>
    table === 'estimates'
      ? layOnJob(row as EstimateRecord, lostValue(questions), t)
      : layPart(table, row, lostValue(questions))
  try {
    await CHANGE_STORED[table](id, {
      right: 'always',
      decided: questions.map(({ part }) => part),
      check(row) {
        if (!questions.every((question) => isStillOpen(question, row))) throw new AnsweredError()
      },
      change: (row) => (isConfirmed || !isOfJob ? row : lay(row)),
      event: () => ({
        eventCategory: 'document',
        eventName: table === 'invoices' ? 'invoice.edited' : 'document.edited',
        severity: 'warning',
        summary: `${number} | ${fillPlaceholders(currentTexts().whichValueDecided, { label, kept, lost })}`,
        metadata: { trigger: 'other_device' },
      }),
    })
    if (!isOfJob && !isConfirmed) for (const question of questions) await changeLook(question)
  } catch (failure) {
    if (!(failure instanceof AnsweredError)) throw failure
    isDecided = false
  }
  for (const question of questions) {
    if (isDecided) await settleQuestion(question, isConfirmed)
    else await closeQuestion(question)
  }
  return isDecided
}
