/*
 * Lets the user write a note on a job or invoice, give it a category and save it to the audit log.
 * Text and category live in a draft kept by document id outside the component, while the busy flag
 * and the error text are local. The draft is settled and the parent told only after the note was
 * logged, so a failed save leaves the text in the field with the error.
 */
import { type KeyboardEvent, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { HistoryTarget } from '../state/historyTarget'
import { buildUserActor } from '../storage/audit/auditActors'
import { auditService } from '../storage/audit/auditService'
import { isQuotaExceededError } from '../storage/quotaErrors'
import { useSettings } from '../storage/stores/settings'
import { Button } from '../ui/Button'
import { Select } from '../ui/Select'
import { TextArea } from '../ui/TextArea'
import {
  keepNoteDraft,
  NOTE_CATEGORY_KEYS,
  type NoteCategory,
  type NoteDraft,
  settleNoteDraft,
  useNoteDraft,
} from './noteDrafts'

const MAX_LENGTH = 1_000

type Props = {
  target: HistoryTarget
  /** The first letter was typed. */
  onBegin: () => void
  onSaved: () => void
}

export function NoteComposer({ target: { id, entityType }, onBegin, onSaved }: Props) {
  const { t } = useI18n()
  const draft = useNoteDraft(id)
  const [isSaving, setSaving] = useState(false)
  const [failure, setFailure] = useState('')
  const change = (part: Partial<NoteDraft>) => {
    // Fires when the text goes from empty to filled, so also after clearing it and typing again. A
    // change of category has no text in its part and doesn't count.
    if (!draft.text && part.text) onBegin()
    keepNoteDraft(id, { ...draft, ...part })
  }
  // The keyboard path has no button to block it, so this check stops blank notes and a second save
  // while one is running.
  const canSave = draft.text.trim() !== '' && !isSaving
  const saveByKey = ({ key, ctrlKey, metaKey }: KeyboardEvent) => {
    if (key === 'Enter' && (ctrlKey || metaKey) && canSave) void save()
  }
  async function save() {
    const { company, region = 'CH' } = useSettings.getState()
    const [noteText, noteCategory] = [draft.text.trim(), draft.category]
    const note = { entityType, entityId: id, region, noteText, noteCategory }
    setSaving(true)
    setFailure('')
    try {
      await auditService.logNote({ ...note, actor: buildUserActor(company) })
      // This is the draft as it was when the save began, not what may have been typed while it
      // ran.
      settleNoteDraft(id, draft)
      onSaved()
    } catch (error) {
      console.error('[HistorySidebar] Failed to save note:', error)
      setFailure(isQuotaExceededError(error) ? t.noteNotSavedFull : t.noteNotSaved)
    }
    // Reached after success and failure alike, since the catch doesn't throw on.
    setSaving(false)
  }
  return (
    <div className="grid gap-2 px-4 pt-1 pb-3">
      <TextArea
        onKeyDown={saveByKey}
        label={t.addNote}
        placeholder={t.notePlaceholder}
        rows={2}
        maxLength={MAX_LENGTH}
        value={draft.text}
        error={failure}
        onChange={(text) => change({ text })}
      />
      <div className="flex gap-2">
        <Select
          aria-label={t.invoiceCategoryLabel}
          value={draft.category}
          options={Object.entries(NOTE_CATEGORY_KEYS).map(([value, key]) => ({
            value: value as NoteCategory,
            label: t[key],
          }))}
          onChange={(category) => change({ category })}
          className="flex-1"
        />
        <Button disabled={!draft.text.trim()} busy={isSaving} onClick={save}>
          {t.speichern}
        </Button>
      </div>
    </div>
  )
}
