import { X } from 'lucide-react'
import { type KeyboardEvent, useState } from 'react'
import {
  findTechnicianIndex,
  normalizeTechnicianName,
  parseTechnicianList,
} from '../../engine/technicians/technicians'
import { useI18n } from '../../locales/LocaleProvider'
import { addTypedTechnicians, dedupeTechnicianNames } from '../../records/jobs/technicianNames'
import { FieldWithMenu } from './FieldWithMenu'

type Props = {
  label: string
  /** The sheet around the field says it already. */
  hideLabel?: boolean
  /** Names separated by commas. */
  value: string | undefined
  onChange: (value: string) => void
  /** Who does the work when nobody is named. */
  defaultName: string
  team: string[] | undefined
}

/** Names are typed or chosen; those that work on the job stand below the field. */
export function TechnicianField({
  label,
  hideLabel,
  value,
  onChange,
  defaultName,
  team = [],
}: Props) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  const names = parseTechnicianList(value)
  const known = [defaultName, ...team]
  const choices = dedupeTechnicianNames(known) ?? known
  const write = (next: string[]) => onChange(next.join(', '))
  const nameOnScreen = (name: string) => (name === 'Kunde' ? t.kunde : name)
  const withMark = (name: string) => `${nameOnScreen(name)} (${t.defaultDemontageTechnikerLabel})`

  function commit() {
    const next = addTypedTechnicians(typed, names, choices)
    if (next) write(next)
    setTyped('')
  }

  function remove(name: string) {
    const key = normalizeTechnicianName(name)
    write(names.filter((other) => normalizeTechnicianName(other) !== key))
  }

  function commitByKey(event: KeyboardEvent) {
    const isSaving = (event.ctrlKey || event.metaKey) && event.key === 's'
    if (event.key === 'Enter' || isSaving) commit()
  }

  return (
    <div className="grid grid-cols-1 gap-1.5">
      <FieldWithMenu
        label={label}
        hideLabel={hideLabel}
        menuLabel={t.selectTechniker}
        items={choices.map((name) => {
          const isOnJob = findTechnicianIndex(name, names) !== null
          return {
            label: name === defaultName ? withMark(name) : nameOnScreen(name),
            checked: isOnJob,
            onClick: () => (isOnJob ? remove(name) : write([...names, name])),
          }
        })}
        placeholder={
          names.length === 0 && defaultName ? withMark(defaultName) : t.technicianPlaceholder
        }
        value={typed}
        onChange={(event) => setTyped(event.target.value)}
        onBlur={commit}
        onKeyDown={commitByKey}
      />
      {names.length > 0 && (
        <ul className="flex flex-wrap gap-1.5">
          {names.map((name) => (
            <li
              key={name}
              className="bg-desk coarse:h-9 inline-flex h-6 max-w-full items-center rounded-sm pl-2"
            >
              <span className="truncate">{nameOnScreen(name)}</span>
              <button
                type="button"
                aria-label={`${t.remove}: ${nameOnScreen(name)}`}
                onClick={() => remove(name)}
                className="text-ink-soft hover:text-ink coarse:w-9 coarse:reach grid h-full w-6 place-items-center"
              >
                <X aria-hidden className="size-3.5" />
              </button>
            </li>
          ))}
        </ul>
      )}
    </div>
  )
}
