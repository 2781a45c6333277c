/*
 * Lets the user fold several records into one: a radio choice sets which record survives, and a
 * table sets which value each differing field takes. Both choices live here and go through
 * resolveField, which feeds the highlighting as well as the saved patch, so what is marked is what
 * gets merged. The caller supplies the ranking, the labels and the handler that does the merge.
 */
import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { PartyId } from '../../records/types/stamp'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { RadioGroup } from '../../ui/RadioGroup'
import { isFieldDifferent, type Picks, resolveField } from './resolveMerge'

/**
 * Without a mark the value itself is shown as text. With one, the cell shows the mark wherever the
 * row has a value, yet the real value still goes into the patch.
 */
export type MergeField<Row> = {
  name: keyof Row
  label: string
  /** For what can't be read or mustn't: it only shows who has one. */
  mark?: string
}

type Props<Row> = {
  title: string
  rows: readonly Row[]
  /** Chosen at first. */
  best: Row | undefined
  fields: readonly MergeField<Row>[]
  describe: (row: Row) => { label: string; hint: string }
  /** Stands above the column of the record. */
  nameOf: (row: Row) => string
  /**
   * Gets the id that stays, the resolved values for it and the ids that are absorbed. A returned
   * promise is awaited before the dialog closes.
   */
  onConfirm: (keptId: PartyId, patch: Partial<Row>, mergedIds: PartyId[]) => unknown
  onClose: () => void
  /** What to know before. */
  children?: ReactNode
}

/** Several records of the same become one. Where they differ, a click chooses the value. */
export function MergeDialog<Row extends { id?: PartyId }>({
  title,
  rows,
  best,
  fields,
  describe,
  nameOf,
  onConfirm,
  onClose,
  children,
}: Props<Row>) {
  const { t } = useI18n()
  // best counts only on the first render; a later change of the prop doesn't move the choice.
  const [keptId, setKeptId] = useState(best?.id)
  // Maps a field name to the id of the row whose value was clicked. Picks stay when another record
  // is chosen to be kept.
  const [picks, setPicks] = useState<Picks<Row>>({})
  // A field that is empty in all rows gets no line and no place in the patch.
  const shown = fields.filter(({ name }) => rows.some((row) => row[name]))
  const resolve = (name: keyof Row) => resolveField(rows, keptId, picks, name)

  async function merge() {
    // With no best row, or one without an id, nothing is chosen yet and submitting does nothing.
    if (keptId === undefined) return
    const patch = Object.fromEntries(shown.map(({ name }) => [name, resolve(name)]))
    // Drops the kept record and rows without an id: for ids 3, undefined and 7 with 3 kept, the
    // result is [7].
    const others = rows.flatMap(({ id }) => (id === undefined || id === keptId ? [] : [id]))
    // If this rejects, the close below isn't reached and the dialog stays open with the choices
    // made.
    await onConfirm(keptId, patch as Partial<Row>, others)
    onClose()
  }

  return (
    <Dialog
      size="lg"
      title={title}
      onClose={onClose}
      onSubmit={merge}
      footer={
        <>
          <Button onClick={onClose}>{t.cancel}</Button>
          <Button type="submit" variant="primary">
            {t.aufMergeConfirm}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        {children}
        <RadioGroup
          label={t.aufMergeChoosePrimary}
          options={rows.map((row) => ({ value: row.id ?? '', ...describe(row) }))}
          value={keptId}
          onChange={setKeptId}
        />
        <div className="overflow-x-auto">
          <table className="w-full">
            <thead>
              <tr>
                <td />
                {rows.map((row) => (
                  <th key={row.id} scope="col" className="px-2 pb-1 text-left font-semibold">
                    {row.id === keptId && '★ '}
                    {nameOf(row)}
                  </th>
                ))}
              </tr>
            </thead>
            <tbody>
              {shown.map(({ name, label, mark }) => (
                <tr key={String(name)} className="border-rule border-t">
                  <th scope="row" className="text-ink-soft py-1 pr-4 text-left font-normal">
                    {label}
                  </th>
                  {rows.map((row) => (
                    <td key={row.id} className="py-0.5">
                      <Value
                        text={row[name] ? (mark ?? String(row[name])) : ''}
                        isDifferent={isFieldDifferent(rows, name)}
                        isChosen={row[name] === resolve(name)}
                        onChoose={() => setPicks({ ...picks, [name]: row.id })}
                      />
                    </td>
                  ))}
                </tr>
              ))}
            </tbody>
          </table>
        </div>
        {shown.some(({ name }) => isFieldDifferent(rows, name)) && (
          <Notice>{t.aufMergeWarnDifferent}</Notice>
        )}
      </div>
    </Dialog>
  )
}

/**
 * isDifferent holds for the whole field, isChosen for the value and not the row. With Bern, Bern
 * and Basel, choosing the first Bern marks both.
 */
type ValueProps = { text: string; isDifferent: boolean; isChosen: boolean; onChoose: () => void }

function Value({ text, isDifferent, isChosen, onChoose }: ValueProps) {
  // An empty cell is no button, so a click can't pick emptiness over a value.
  if (!text) return <span className="text-ink-soft block px-2">—</span>
  if (!isDifferent) return <span className="block px-2">{text}</span>
  // This is an explicit type="button" because the table sits in a dialog that submits; a plain
  // button in a form would start the merge.
  return (
    <button
      type="button"
      aria-pressed={isChosen}
      onClick={onChoose}
      className={cx(
        'min-h-control rounded-md px-2 text-left',
        isChosen ? 'bg-accent-soft font-medium' : 'text-ink-soft line-through hover:bg-quiet',
      )}
    >
      {text}
    </button>
  )
}
