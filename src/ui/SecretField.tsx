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

/** A password or a key, covered unless the user wants to check it, and again once he leaves it. */
export function SecretField({ value, onChange, placeholder, disabled, onBlur, ...field }: Props) {
  const { t } = useI18n()
  const [isShown, setShown] = useState(false)
  return (
    <Field {...field}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: hears when both the field and its button are left */}
      <span
        className="grid"
        onBlur={({ currentTarget, relatedTarget }) => {
          if (!currentTarget.contains(relatedTarget)) setShown(false)
        }}
      >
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
      </span>
    </Field>
  )
}
