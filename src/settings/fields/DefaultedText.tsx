import type { AppSettings } from '../../records/types/settings'
import { useSettings } from '../../storage/stores/settings'
import { setSettings } from './SettingFields'
import { UsualText, type UsualTextProps } from './UsualText'

/** Fields where the empty text stands for a usual one. */
type DefaultedField = {
  [Name in keyof AppSettings]-?: NonNullable<AppSettings[Name]> extends string ? Name : never
}[keyof AppSettings]

type Props = Omit<UsualTextProps, 'own' | 'onStore'> & {
  field: DefaultedField
  /** Stored with each change, where the text would otherwise change more than itself. */
  pinned?: AppSettings
}

export function DefaultedText({ field, pinned, ...props }: Props) {
  const own = useSettings((settings) => settings[field])
  const store = (text: string) => setSettings({ ...pinned, [field]: text })
  return <UsualText {...props} own={own} onStore={store} />
}
