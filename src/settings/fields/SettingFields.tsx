/*
 * Binds the plain input components to single settings by the name of the field. Each one reads its
 * value from the settings store and sends every change straight back through `setSettings`, where
 * `enterSettings` works it into the settings of that moment. No draft is kept here.
 */
import type { ComponentProps } from 'react'
import { enterSettings } from '../../host/mail/mailPasswords'
import type { AppSettings } from '../../records/types/settings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { NumberField } from '../../ui/NumberField'
import { Switch } from '../../ui/Switch'
import { TextField } from '../../ui/TextField'

/** The fields of the record that hold such a value. */
type FieldsOf<Value> = {
  /**
   * Optional and nullable fields count by the type of their value, so one that is `number | null`
   * is among `FieldsOf<number>`. Without `-?` the union would take in `undefined` as well.
   */
  [Name in keyof AppSettings]-?: NonNullable<AppSettings[Name]> extends Value ? Name : never
}[keyof AppSettings]

type Bound<Props, Value> = Omit<Props, 'value' | 'checked' | 'onChange'> & {
  field: FieldsOf<Value>
}

/** What is `undefined` is taken out, so that the default counts again. */
export const setSettings = (changes: Partial<AppSettings>) =>
  editSettings((now) => enterSettings(now, changes))

export function SettingText({ field, ...props }: Bound<ComponentProps<typeof TextField>, string>) {
  const value = useSettings((settings) => settings[field])
  return <TextField {...props} value={value} onChange={(text) => setSettings({ [field]: text })} />
}

export function SettingNumber({
  field,
  ...props
}: Bound<ComponentProps<typeof NumberField>, number>) {
  const value = useSettings((settings) => settings[field])
  return (
    <NumberField
      {...props}
      value={value ?? undefined}
      onChange={(number) => setSettings({ [field]: number })}
    />
  )
}

export function SettingSwitch({ field, ...props }: Bound<ComponentProps<typeof Switch>, boolean>) {
  const value = useSettings((settings) => settings[field])
  return <Switch {...props} checked={value} onChange={(isOn) => setSettings({ [field]: isOn })} />
}
