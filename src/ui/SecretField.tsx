import { Eye } from 'lucide-react'
import { type ComponentProps, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Field, type FieldProps } from './Field'
import { IconButton } from './IconButton'
import { TextBox } from './TextBox'

type Props = Pick<FieldProps, 'hint' | 'error' | 'required' | 'className'> & {
  label: string
  value: string | undefined
  onChange: (value: string) => void
} & Pick<ComponentProps<'input'>, 'placeholder' | 'disabled' | 'onBlur'>

/** A password or a key: covered until the user wants to check it. */
export function SecretField({ value, onChange, placeholder, disabled, onBlur, ...field }: Props) {
  const { t } = useI18n()
  const [isShown, setShown] = useState(false)
  return (
    <Field {...field}>
      <TextBox
        {...{ placeholder, disabled, onBlur }}
        type={isShown ? 'text' : 'password'}
        // The browser would offer the password of another page, or to keep this one.
        autoComplete="new-password"
        spellCheck={false}
        value={value ?? ''}
        onChange={(event) => onChange(event.target.value)}
        after={
          <IconButton
            icon={Eye}
            size="sm"
            label={t.showPassword}
            pressed={isShown}
            disabled={disabled}
            onClick={() => setShown(!isShown)}
          />
        }
      />
    </Field>
  )
}
