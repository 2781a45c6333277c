/*
 * Edits the prefix for a subcontractor's report numbers within the parent's form. As long as no
 * first export is recorded, it can be typed or generated; after that the field is read-only and
 * the button offers a confirmed reset instead.
 */
import { showConfirm } from '../../dialogs/confirm'
import { useI18n } from '../../locales/LocaleProvider'
import { generateUniqueSubPrefix } from '../../records/subWork/subPrefix'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { TextField } from '../../ui/TextField'
import { checkPrefix, type SubFormProps } from './subcontractorForm'

/** What the numbers of this subcontractor's reports begin with; fixed once a job file was sent. */
export function ReportPrefix({ form, onChange }: SubFormProps) {
  const { t } = useI18n()
  const { subcontractors } = useMasterLists()
  const isLocked = form.firstExportAt !== undefined
  // Checked on each render against the whole list, so the error follows the typing.
  const problem = checkPrefix(form, subcontractors)

  function reroll() {
    // The subcontractor's own prefix is left out, so only those of the others count as taken.
    const others = subcontractors.filter(({ id }) => id !== form.id)
    const inUse = others.map(({ assignedRapportPrefix }) => assignedRapportPrefix)
    onChange({ assignedRapportPrefix: generateUniqueSubPrefix(inUse) })
  }
  async function reset() {
    const question = {
      title: t.subResetRelationship,
      message: t.subResetRelationshipConfirm,
      variant: 'warning' as const,
      confirmLabel: t.zuruecksetzen,
    }
    if (await showConfirm(question)) {
      // Both go together: without firstExportAt the field unlocks, and without the prefix it
      // starts empty. This changes only the form, so it lasts once the form is saved.
      onChange({ assignedRapportPrefix: undefined, firstExportAt: undefined })
    }
  }

  // Typed letters are raised to capitals at once, so "ab" enters the form as "AB". The one button
  // switches its action and its text on the same lock, so they agree.
  return (
    <div className="flex gap-2 max-sm:flex-col sm:items-start">
      <TextField
        label={t.subPrefixLabel}
        placeholder={t.subPrefixWillGenerate}
        hint={isLocked ? t.subPrefixLocked : t.subPrefixHint}
        error={problem && t[problem]}
        // A prefix that can't stand holds up the save.
        data-unreadable={problem && true}
        readOnly={isLocked}
        className="min-w-0 flex-1"
        value={form.assignedRapportPrefix}
        onChange={(text) => onChange({ assignedRapportPrefix: text.toUpperCase() })}
      />
      <Button className="sm:mt-5" onClick={isLocked ? () => void reset() : reroll}>
        {isLocked ? t.subResetRelationship : t.subPrefixReroll}
      </Button>
    </div>
  )
}
