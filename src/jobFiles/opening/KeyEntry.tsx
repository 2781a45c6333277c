import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { SecretField } from '../../ui/SecretField'
import { JobFileFrame } from './JobFileFrame'

type Props = { isWrong: boolean; onKey: (key: string) => Promise<unknown> }

/** For an encrypted file that none of the stored keys opens. */
export function KeyEntry({ isWrong, onKey }: Props) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  const [refused, setRefused] = useState<string>()
  // A key that is copied out of a mail may have been broken into lines.
  const key = typed.replace(/\s/g, '')
  const run = async () => {
    setRefused(key)
    await onKey(key)
  }
  return (
    <JobFileFrame
      state="locked"
      title={t.jobTransferImportTitle}
      confirm={{ label: t.subKeyDecryptBtn, run, disabled: key === '' }}
    >
      <SecretField
        label={t.subKeyDecryptLabel}
        placeholder={t.jobTransferKeyPlaceholder}
        error={isWrong && key === refused ? t.subKeyWrong : undefined}
        value={typed}
        onChange={setTyped}
      />
    </JobFileFrame>
  )
}
