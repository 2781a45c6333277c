import { useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { writeCount } from '../locales/writeCount'
import { Notice } from '../ui/Notice'

/** So many are in sight; the others unfold. */
const SHOWN = 8

/** Documents that the bookkeeper has to hear of, with the reason. */
export function NumbersNotice({ reason, numbers }: { reason: string; numbers: readonly string[] }) {
  const { t } = useI18n()
  const [isWhole, setWhole] = useState(false)
  if (numbers.length === 0) return null
  const hidden = isWhole ? 0 : Math.max(0, numbers.length - SHOWN)
  return (
    <Notice tone="warning">
      {reason}: {numbers.slice(0, numbers.length - hidden).join(', ')}{' '}
      {hidden > 0 && (
        <button type="button" className="underline" onClick={() => setWhole(true)}>
          {writeCount(t, 'contactsImportPreviewMore', hidden)}
        </button>
      )}
    </Notice>
  )
}
