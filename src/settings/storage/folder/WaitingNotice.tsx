import { useI18n } from '../../../locales/LocaleProvider'
import type { TextKey } from '../../../locales/types'
import { writeCount } from '../../../locales/writeCount'
import { Notice } from '../../../ui/Notice'
import { useRead } from '../../../utils/useRead'
import { findFolderFailure } from '../../../vault/records/findFolderFailure'
import { type FolderFailure, useWorkFolder } from '../../../vault/useWorkFolder'

/** How much the work folder still lacks, why, and what helps. */
export function WaitingNotice() {
  const { t } = useI18n()
  const { waiting, failed, isReached } = useWorkFolder()
  if (waiting === 0 || (isReached && failed === 0)) return null
  return (
    <Notice tone="warning" title={writeCount(t, 'folderWaiting', waiting)}>
      <Reason key={String(isReached)} />
    </Notice>
  )
}

const REASONS: { readonly [Failure in FolderFailure | 'none']: TextKey } = {
  unreachable: 'folderReasonAway',
  full: 'folderReasonFull',
  readOnly: 'folderReasonRights',
  none: 'folderReasonFiles',
}

/** Asked afresh: since the last write it may have another one. */
function Reason() {
  const { t } = useI18n()
  const [reason] = useRead(async () => (await findFolderFailure()) ?? 'none')
  return reason && t[REASONS[reason]]
}
