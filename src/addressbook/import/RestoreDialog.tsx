/*
 * Asks whether a backup is merged with the present contacts or replaces them. Merging is passed on
 * at once, while replacing first leads to a second dialog in which a phrase must be typed. Nothing
 * is stored here: the decision goes to the caller through onRestore, and the caller also takes the
 * dialog away.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { writeCount } from '../../locales/writeCount'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { RadioGroup } from '../../ui/RadioGroup'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { countShown, type ImportStrategy } from './backupActions'

/**
 * imported is the number of contacts in the file that the address book would show, not the number
 * of its rows.
 */
type Props = {
  fileName: string
  imported: number
  onClose: () => void
  onRestore: (strategy: ImportStrategy) => void
}

/** How a backup meets the contacts that stand there; replacing them is asked for twice. */
export function RestoreDialog({ fileName, imported, onClose, onRestore }: Props) {
  const { t } = useI18n()
  // Merging is preselected, so submitting without a choice does not replace anything.
  const [strategy, setStrategy] = useState<ImportStrategy>('merge')
  const [isAsking, setAsking] = useState(false)
  // The names are those of the placeholders in the texts. The smaller of the two numbers is given
  // to writeCount as its count: 1 from the file and 40 present give 1.
  const counts = { filename: fileName, imported, local: countShown() }
  // The second dialog takes the place of the first. Cancelling there calls the same onClose, so it
  // ends the whole restore and does not lead back to the choice.
  if (isAsking) {
    return (
      <ReplaceDialog
        local={counts.local}
        onClose={onClose}
        onReplace={() => onRestore('replace')}
      />
    )
  }
  return (
    <Dialog
      title={t.customersBackupImportChoiceTitle}
      onClose={onClose}
      onSubmit={() => (strategy === 'merge' ? onRestore(strategy) : setAsking(true))}
      footer={
        <>
          <Button onClick={onClose}>{t.abbrechen}</Button>
          <Button type="submit" variant="primary">
            {t.contactsImportConfirmButton}
          </Button>
        </>
      }
    >
      <p className="pb-3">
        {writeCount(
          t,
          'customersBackupImportChoiceBody',
          Math.min(counts.imported, counts.local),
          counts,
        )}
      </p>
      <RadioGroup
        label={t.customersBackupImportChoiceTitle}
        hideLabel
        value={strategy}
        onChange={setStrategy}
        options={[
          {
            value: 'merge',
            label: t.customersBackupImportChoiceMerge,
            hint: t.customersBackupImportChoiceMergeHint,
          },
          {
            value: 'replace',
            label: t.customersBackupImportChoiceReplace,
            hint: fillPlaceholders(t.customersBackupImportChoiceReplaceHint, counts),
          },
        ]}
      />
    </Dialog>
  )
}

/**
 * local is the number of contacts at stake, named in the warning.
 */
type ReplaceProps = { local: number; onClose: () => void; onReplace: () => void }

function ReplaceDialog({ local, onClose, onReplace }: ReplaceProps) {
  const { t } = useI18n()
  const [typed, setTyped] = useState('')
  const phrase = t.customersBackupImportReplaceConfirmPhrase
  // The match is exact except for spaces at either end.
  const isMeant = typed.trim() === phrase
  // isMeant is tested in onSubmit as well as on the button, so a submit that does not come from a
  // click is held to the phrase too.
  return (
    <Dialog
      title={t.customersBackupImportReplaceConfirmTitle}
      onClose={onClose}
      onSubmit={() => isMeant && onReplace()}
      footer={
        <>
          <Button onClick={onClose}>{t.abbrechen}</Button>
          <Button type="submit" variant="danger" disabled={!isMeant}>
            {t.customersBackupImportChoiceReplace}
          </Button>
        </>
      }
    >
      <p className="pb-3">
        {writeCount(t, 'customersBackupImportReplaceConfirmBody', local, { local, phrase })}
      </p>
      <TextField
        label={fillPlaceholders(t.resetDataConfirmPrompt, { phrase })}
        hideLabel
        placeholder={phrase}
        autoComplete="off"
        spellCheck={false}
        value={typed}
        onChange={setTyped}
      />
    </Dialog>
  )
}
