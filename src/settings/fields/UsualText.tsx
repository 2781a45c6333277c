import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'

export type UsualTextProps = {
  label: string
  hint?: string
  placeholder?: string
  /** The text of the business, empty as long as it has none. */
  own: string | undefined
  /** What counts until then. */
  usual: string
  /** Gets the empty text where the usual one is to count again. */
  onStore: (text: string) => void
  /** Lines; one without. */
  rows?: number
  maxLength?: number
}

/** Shows the text that counts. Emptied, it waits for a new one and gives the usual one back when left. */
export function UsualText({ own, usual, onStore, rows, ...props }: UsualTextProps) {
  const { t } = useI18n()
  const [typed, setTyped] = useState<string>()
  const text = {
    ...props,
    value: typed ?? (own || usual),
    onBlur: () => setTyped(undefined),
    onChange(next: string) {
      setTyped(next)
      onStore(next.trim() === '' || next === usual ? '' : next)
    },
  }
  return (
    <div className="relative">
      {rows ? <TextArea {...text} rows={rows} /> : <TextField {...text} />}
      {own && (
        <span className="absolute -top-2.5 right-0">
          <Button size="sm" variant="ghost" onClick={() => onStore('')}>
            {t.zuruecksetzen}
          </Button>
        </span>
      )}
    </div>
  )
}
