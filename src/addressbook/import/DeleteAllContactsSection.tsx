/*
 * Deletes all contacts behind two barriers: the phrase must be typed before the button works, and
 * a dialog then asks once more. Afterwards a toast gives the number and offers to take the
 * deletion back.
 */
import { useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Button } from '../../ui/Button'
import { TextField } from '../../ui/TextField'
import { showToast } from '../../ui/toasts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { deleteAllContacts } from './bulkActions'

export function DeleteAllContactsSection({ onDone }: { onDone?: () => void }) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  // The phrase comes from the texts, so it changes with the language. Spaces around the typed
  // words are ignored, but capitals must match.
  const phrase = t.deleteAllContactsPhrase

  async function deleteAll() {
    const isMeant = await showConfirm({
      title: t.deleteAllContactsConfirmTitle,
      message: t.deleteAllContactsConfirmBody,
      variant: 'danger',
      confirmLabel: t.loeschen,
      cancelLabel: t.abbrechen,
    })
    // A refusal keeps the typed phrase, so the user can press the button again.
    if (!isMeant) return
    const { archivedCount, restore } = deleteAllContacts()
    // Empties the field, which locks the button again where the section stays on screen.
    setTyped('')
    showToast({
      text: writeCount(t, 'deleteAllContactsDone', archivedCount),
      action: { label: t.vaultScanUndo, onClick: restore },
    })
    onDone?.()
  }

  return (
    <div className="grid gap-3">
      <p>{t.deleteAllContactsWarning}</p>
      <div className="flex items-end gap-2">
        <TextField
          label={fillPlaceholders(t.resetDataConfirmPrompt, { phrase })}
          placeholder={phrase}
          className="min-w-0 flex-1"
          value={typed}
          onChange={setTyped}
        />
        <Button
          variant="danger"
          disabled={typed.trim() !== phrase}
          onClick={() => void deleteAll()}
        >
          {t.deleteAllContactsButton}
        </Button>
      </div>
    </div>
  )
}
