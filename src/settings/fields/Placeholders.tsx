/*
 * Lists placeholders after a label, split at single blanks and written for the current locale.
 * Each name may occur only once, being the React key.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { templatePlaceholder } from '../../utils/templateVariables'

/** Names as they stand in the texts, separated by blanks. */
export function Placeholders({ label, names }: { label: string; names: string }) {
  const { locale } = useI18n()
  return (
    <p className="text-ink-soft text-xs">
      {label}:{' '}
      {names.split(' ').map((name) => (
        <code key={name} className="mr-2 inline-block">
          {templatePlaceholder(name, locale)}
        </code>
      ))}
    </p>
  )
}
