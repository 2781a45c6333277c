/*
 * Edits the branches inside the insurer form. The list belongs to the parent: adding, changing and
 * deleting each pass a whole new array to onChange, and the parent hands it back as offices. Only
 * the id of the branch added last is kept here, to put the cursor into its name.
 */
import { Plus, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { InsurerOffice } from '../../records/types/insurer'
import { Button } from '../../ui/Button'
import { Fields } from '../../ui/Fields'
import { IconButton } from '../../ui/IconButton'
import { TextField } from '../../ui/TextField'
import { generateUUID } from '../../utils/uuid'
import { ReachFields } from '../ReachFields'

type Props = {
  offices: readonly InsurerOffice[]
  onChange: (offices: InsurerOffice[]) => void
}

/** The branches of an insurer. */
export function OfficeFields({ offices, onChange }: Props) {
  const { t } = useI18n()
  // Undefined at first, so that opening the form doesn't pull the cursor away to a branch that was
  // already there.
  const [newId, setNewId] = useState<string>()
  // Replaces the branch with this id by a changed copy and passes the others on as they are.
  const change = (id: string | undefined, changes: InsurerOffice) =>
    onChange(offices.map((office) => (office.id === id ? { ...office, ...changes } : office)))
  function add() {
    // Needed at once: it is the key of the new block and the id by which its fields find their
    // branch again.
    const id = generateUUID()
    // Set in the same click as the new list, so the name field already knows that it is the new
    // one when it appears. Autofocus works only at that moment.
    setNewId(id)
    // A branch that stays blank does no harm, since finishInsurer drops it on saving.
    onChange([...offices, { id, name: '' }])
  }
  return (
    <div className="grid gap-3">
      <div className="flex items-center justify-between gap-2">
        <h3 className="font-semibold">{t.insuranceOfficesHeading}</h3>
        <Button size="sm" icon={Plus} onClick={add}>
          {t.insuranceAddOffice}
        </Button>
      </div>
      {offices.length === 0 && <p className="text-ink-soft">{t.insuranceNoOffices}</p>}
      {offices.map((office) => (
        <div key={office.id} className="border-rule bg-quiet flex gap-2 rounded-md border p-3">
          <Fields columns={3} className="min-w-0 flex-1">
            <TextField
              autoFocus={office.id === newId}
              label={t.insuranceOfficeName}
              className="col-span-full"
              value={office.name}
              onChange={(name) => change(office.id, { name })}
            />
            <ReachFields reach={office} onChange={(changes) => change(office.id, changes)} />
          </Fields>
          <IconButton
            icon={Trash2}
            size="sm"
            label={t.delete}
            onClick={() => onChange(offices.filter(({ id }) => id !== office.id))}
          />
        </div>
      ))}
    </div>
  )
}
