import { Eye } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { IconButton } from '../../ui/IconButton'

type Props = {
  label: string
  isTicked: boolean
  onChange: (isTicked: boolean) => void
  /** Why it can't go along yet. */
  missing?: string | undefined
  preview: () => unknown
}

/** A paper that goes along when it is ticked, and can be looked at before. */
export function PaperBox({ label, isTicked, onChange, missing, preview }: Props) {
  const { t } = useI18n()
  return (
    <li className="flex items-start gap-2">
      <Checkbox
        className="flex-1"
        label={label}
        hint={missing}
        disabled={missing !== undefined}
        checked={isTicked && missing === undefined}
        onChange={onChange}
      />
      {missing === undefined && (
        <IconButton
          size="sm"
          icon={Eye}
          label={`${t.vorschau}: ${label}`}
          onClick={() => void preview()}
        />
      )}
    </li>
  )
}
