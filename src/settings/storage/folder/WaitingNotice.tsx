import { useI18n } from '../../../locales/LocaleProvider'
import type { TextKey, TextTable } from '../../../locales/types'
import { writeCount } from '../../../locales/writeCount'
import { Notice } from '../../../ui/Notice'
import { useRead } from '../../../utils/useRead'
import { describeFolderChange } from '../../../vault/choosing/describeFolderChange'
import { findFolderFailure } from '../../../vault/records/findFolderFailure'
import {
  type FolderChange,
  type FolderFailure,
  isChange,
  useWorkFolder,
} from '../../../vault/useWorkFolder'

/** How much the work folder still lacks, why, and what helps. */
export function WaitingNotice() {
  const { t } = useI18n()
  const { waiting, failed, isReached, change } = useWorkFolder()
  const isBehind = waiting > 0 && (!isReached || failed > 0)
  if (!isBehind && !change) return null
  return (
    <Notice
      tone="warning"
      title={waiting > 0 ? writeCount(t, 'folderWaiting', waiting) : t.folderRests}
    >
      <Reason key={`${isReached} ${failed > 0} ${change}`} hasFailed={failed > 0} />
    </Notice>
  )
}

const REASONS = {
  unreachable: 'folderReasonAway',
  full: 'folderReasonFull',
  readOnly: 'folderReasonRights',
  none: 'folderReasonFiles',
} as const satisfies {
  readonly [Failure in Exclude<FolderFailure, FolderChange> | 'none']: TextKey
}

/** Nothing where the folder has just come back, and all that waits is on its way. */
async function describeReason(t: TextTable, hasFailed: boolean) {
  const reason = (await findFolderFailure()) ?? (hasFailed ? 'none' : undefined)
  if (!reason) return undefined
  if (!isChange(reason)) return t[REASONS[reason]]
  const { what, hint } = await describeFolderChange(reason, t)
  return `${what}\n${hint}`
}

/** Asked afresh: since the last write it may have another one. */
function Reason({ hasFailed }: { hasFailed: boolean }) {
  const { t } = useI18n()
  const [reason] = useRead(() => describeReason(t, hasFailed))
  return reason && <span className="whitespace-pre-line">{reason}</span>
}
