/*
 * Shows an error text as a notice: nothing for undefined, the generic message for an empty text.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'

export function Failure({ text }: { text: string | undefined }) {
  const { t } = useI18n()
  if (text === undefined) return null
  return (
    <Notice tone="error" className="whitespace-pre-line">
      {text || t.errorGeneric}
    </Notice>
  )
}
