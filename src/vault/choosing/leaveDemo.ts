import { showConfirm } from '../../dialogs/confirm'
import { isRecord } from '../../engine/values'
import { writeCount } from '../../locales/writeCount'
import { chooseBackup } from '../../state/restoreTarget'
import { countJobsMadeInDemo, isDemo } from '../../storage/demoMark'
import { beginAnew } from '../../storage/runningWindows'
import { currentTexts } from '../../storage/stores/currentTexts'
import { parseJsonOrNull } from '../../utils/json'
import { sessionNote } from '../../utils/sessionNote'

/** What the device goes on with once the demo is gone. */
export type AfterDemo = { kind: 'backup' | 'server' } | { kind: 'folder'; path: string }

const request = sessionNote('_zelvano_leave_demo')

/** The next start of this window removes the demo business, before anything else can write. */
export function leaveDemo(next: AfterDemo) {
  request.leave(JSON.stringify(next))
  return beginAnew()
}

export function takeLeaveRequest() {
  const next = parseJsonOrNull(request.take() ?? '')
  return isRecord(next) ? (next as AfterDemo) : null
}

/** Own records never lie beside those of a demo. */
export async function agreesToLeaveDemo() {
  const t = currentTexts()
  const own = await countJobsMadeInDemo()
  return showConfirm({
    variant: own > 0 ? 'danger' : 'warning',
    title: t.demoLeaveTitle,
    message: [t.demoLeaveBody, own > 0 && writeCount(t, 'demoLeaveOwn', own)]
      .filter(Boolean)
      .join('\n\n'),
    confirmLabel: t.demoLeaveButton,
  })
}

/** The way back to the own records, or the way to them on another device. */
export async function chooseOwnBackup() {
  if (!(await isDemo())) chooseBackup()
  else if (await agreesToLeaveDemo()) await leaveDemo({ kind: 'backup' })
}
