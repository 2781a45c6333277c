/*
 * Lets the user turn on encryption for a job file that is handed over, and shows the key to copy,
 * mail or renew. The parent owns the key in use. The component only remembers one for the time the
 * switch is off.
 */
import { Check, Copy } from 'lucide-react'
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { generateEncryptionKey } from '../../records/contacts/partnerKey'
import { isTransferredOut } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { Switch } from '../../ui/Switch'
import { copyTextToClipboard } from '../../utils/clipboard'
import { mailTransferKey } from './mailTransferKey'

type Props = {
  job: EstimateRecord
  /** For a file that was not encrypted so far. */
  newKey: string
  /**
   * Undefined means that the file is not encrypted, so there is no separate flag.
   */
  value: string | undefined
  onChange: (key: string | undefined) => void
}

const COPIED_MS = 2_000

export function EncryptionFields({ job, newKey, value, onChange }: Props) {
  const { t } = useI18n()
  // Counts only while the job is transferred out. If the key in use equals it, the user is told
  // that it is used again and may renew it.
  const storedKey = isTransferredOut(job) ? job.transferredTo?.encryptionKey : undefined
  // Turned off and on again, it is the same key: the mail with it may be out already.
  const [key, setKey] = useState(value ?? storedKey ?? newKey)
  // Both are set: the parent uses the new key now, and the local copy makes sure that switching
  // off and on doesn't bring back the old one.
  const renew = () => {
    const renewed = generateEncryptionKey()
    setKey(renewed)
    onChange(renewed)
  }
  return (
    <div>
      <Switch
        label={t.jobTransferEncrypt}
        hint={value === undefined ? undefined : t.jobTransferEncryptHint}
        checked={value !== undefined}
        onChange={(isOn) => onChange(isOn ? key : undefined)}
      />
      {value !== undefined && (
        <div className="mt-1 grid justify-items-start gap-1">
          <KeyBox value={value} />
          <div className="-ml-2 flex flex-wrap gap-x-2">
            <Button variant="ghost" size="sm" onClick={() => mailTransferKey(job.id, value)}>
              {t.jobTransferKeyByEmail}
            </Button>
            {value === storedKey && (
              <Button
                variant="ghost"
                size="sm"
                title={t.jobTransferKeyRegenerateHint}
                onClick={renew}
              >
                {t.jobTransferKeyRegenerate}
              </Button>
            )}
          </div>
          {value === storedKey && <p className="text-ink-soft text-xs">{t.jobTransferKeyReused}</p>}
        </div>
      )}
    </div>
  )
}

function KeyBox({ value }: { value: string }) {
  const { t } = useI18n()
  const [isCopied, setCopied] = useState(false)
  // Shows the check mark for two seconds after a successful copy. The cleanup stops the timer if
  // the box disappears before. Copying again meanwhile doesn't restart it, since `isCopied` stays
  // true: after copies at 0 and 1.5 seconds, the mark goes at 2.
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setCopied(false), COPIED_MS)
    return () => clearTimeout(timer)
  }, [isCopied])
  return (
    <div className="bg-quiet border-rule flex w-full items-center rounded-md border pl-2">
      <code className="min-w-0 flex-1 py-1 wrap-anywhere">{value}</code>
      <IconButton
        icon={isCopied ? Check : Copy}
        label={t.copy}
        onClick={async () => setCopied(await copyTextToClipboard(value))}
      />
    </div>
  )
}
