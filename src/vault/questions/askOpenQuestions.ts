import { closeQuestion, listOpenQuestions } from '../../storage/repository/openQuestions'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { whenAtRest } from '../../ui/whenAtRest'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { withFreeLock } from '../../utils/keyedLock'
import { answerConflict } from './answerConflict'
import { isWorthAsking } from './attachedQuestion'
import { type ConflictChoices, conflictQuestion } from './conflictQuestion'
import { buildConflicts, type VaultConflict } from './vaultConflict'

/** Put off until the next start, but no longer than a day: computers in an office run for weeks. */
const PUT_OFF_FOR_MS = 24 * 60 * 60 * 1000

const putOffAt = new Map<string, number>()

const isPutOff = ({ key }: VaultConflict) =>
  Math.abs(Date.now() - (putOffAt.get(key) ?? Number.NEGATIVE_INFINITY)) < PUT_OFF_FOR_MS

function putOff(conflicts: readonly VaultConflict[]) {
  if (conflicts.length === 0) return
  for (const { key } of conflicts) putOffAt.set(key, Date.now())
  setTimeout(() => void askOpenQuestions(), PUT_OFF_FOR_MS)
}

async function listConflicts(): Promise<VaultConflict[]> {
  const questions = await listOpenQuestions()
  for (const question of questions) if (!isWorthAsking(question)) await closeQuestion(question)
  const conflicts = await buildConflicts(questions.filter(isWorthAsking), currentTexts())
  const isDecidable = ({ own, other }: VaultConflict) => own !== other
  const settled = conflicts.filter((conflict) => !isDecidable(conflict))
  for (const question of settled.flatMap((conflict) => conflict.questions)) {
    await closeQuestion(question)
  }
  // Behind them others about the same place may wait.
  if (settled.length > 0) return listConflicts()
  return conflicts.filter((conflict) => !isPutOff(conflict))
}

async function applyChoices(conflicts: readonly VaultConflict[], choices: ConflictChoices) {
  const t = currentTexts()
  let [done, failed] = [0, 0]
  for (const conflict of conflicts) {
    const chosen = choices[conflict.key]
    if (!chosen) continue
    try {
      if (await answerConflict(conflict, chosen)) done += 1
      else {
        const text = conflict.table === 'invoices' ? t.invoiceChangedSince : t.jobChangedSince
        showToast({ text: `${conflict.number}: ${text}`, tone: 'warning' })
      }
    } catch (failure) {
      console.error('[vaultScan] conflict resolution failed for', conflict.key, failure)
      failed += 1
    }
  }
  if (done + failed === 0) return
  showToast({
    text: fillPlaceholders(t.vaultConflictAppliedToast, {
      count: done,
      failed: failed > 0 ? ` — ${fillPlaceholders(t.conflictsFailed, { n: failed })}` : '',
    }),
    tone: failed > 0 ? 'error' : 'success',
  })
}

async function askAll() {
  // Somebody may have answered meanwhile, here or on another device.
  let conflicts = await listConflicts()
  while (conflicts.length > 0) {
    const choices = await conflictQuestion.ask(conflicts)
    if (choices) await applyChoices(conflicts, choices)
    putOff(conflicts.filter(({ key }) => !choices?.[key]))
    conflicts = await listConflicts()
  }
}

let isAsking = false
let isAskedAgain = false

async function askWhatIsOpen() {
  try {
    if ((await listConflicts()).length === 0) return
    await whenAtRest()
    await withFreeLock('open questions', async () => {
      await askAll()
      // Another window that found this one still asking has left its question to it.
      isAskedAgain = true
    })
  } catch (failure) {
    console.warn('[vaultScan] questions were not asked', failure)
  }
}

/**
 * Two people have entered something else in the same place: one of the windows asks. Whatever nobody
 * answers is asked again at the next start, or after a day.
 */
export async function askOpenQuestions() {
  isAskedAgain = true
  if (isAsking) return
  isAsking = true
  // A question may come in just after the last look.
  while (isAskedAgain) {
    isAskedAgain = false
    await askWhatIsOpen()
  }
  isAsking = false
}
