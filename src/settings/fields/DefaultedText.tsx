import { useState } from 'react'
import type { AppSettings } from '../../data/records/settings'
import { useSettings } from '../../data/state/settings'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { TextArea } from '../../ui/TextArea'
import { TextField } from '../../ui/TextField'
import { setSettings } from './SettingFields'

/** Fields where the empty text stands for a usual one. */
type DefaultedField = {
  [Name in keyof AppSettings]-?: NonNullable<AppSettings[Name]> extends string ? Name : never
}[keyof AppSettings]

type Props = {
  field: DefaultedField
  label: string
  hint?: string
  /** What counts as long as the business has no text of its own. */
  usual: string
  /** Lines; one without. */
  rows?: number
  maxLength?: number
  /** Stored with each change, where the text would otherwise change more than itself. */
  pinned?: AppSettings
}

/** Shows the text that counts. Emptied, it waits for a new one and gives the usual one back when left. */
export function DefaultedText({ field, usual, rows, pinned, ...props }: Props) {
  const { t } = useI18n()
  const own = useSettings((settings) => settings[field])
  const [typed, setTyped] = useState<string>()
  const store = (text: string) => setSettings({ ...pinned, [field]: text })
  const text = {
    ...props,
    value: typed ?? (own || usual),
    onBlur: () => setTyped(undefined),
    onChange(next: string) {
      setTyped(next)
      store(next.trim() === '' || next === usual ? '' : next)
    },
  }
  return (
    <div className="relative">
      {rows ? <TextArea {...text} rows={rows} /> : <TextField {...text} />}
      {own && (
        <span className="absolute -top-2.5 right-0">
          <Button size="sm" variant="ghost" onClick={() => store('')}>
            {t.zuruecksetzen}
          </Button>
        </span>
      )}
    </div>
  )
}
