/*
 * Shows the key shared with a partner and lets the user make, paste, import, export, copy or
 * remove it. The component never stores the key: it gets the current one as a prop and reports a
 * new one, or undefined for none, through onChange. Whether a key is present decides between
 * KnownKey, which displays it, and NewKey, which obtains one. Local state covers only the import
 * error, the visibility and the text being pasted.
 */
import { Copy, Eye, EyeOff } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { isAndroid } from '../../host/detect'
import { downloadText } from '../../host/downloads'
import { useI18n } from '../../locales/LocaleProvider'
import {
  generateEncryptionKey,
  isPartnerKey,
  type KeyStatus,
  nameKeyFile,
  readKeyFile,
  writeKeyFile,
} from '../../records/contacts/partnerKey'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { TextField } from '../../ui/TextField'
import { showToast } from '../../ui/toasts'
import { copyTextToClipboard } from '../../utils/clipboard'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { foldCase } from '../../utils/textMatching'
import { KeyStatusBadge } from './KeyStatusBadge'

type Props = {
  encryptionKey: string | undefined
  /**
   * Called with undefined when the key is removed.
   */
  onChange: (key: string | undefined) => void
  status: KeyStatus
  /** The workshop that gives the jobs; the key file names it. */
  company: string
  /** The key is made by who gives the jobs, and passed on by him. */
  isGiver?: boolean
  /** It can be passed on as a file. */
  hasFiles: boolean | undefined
}

/** The key between two workshops; it counts once the form is saved. */
export function PartnerKeyFields({
  encryptionKey,
  onChange,
  status,
  company,
  isGiver = false,
  hasFiles,
}: Props) {
  const { t } = useI18n()
  const [isInvalid, setInvalid] = useState(false)

  // Uses only the first file and needs it to be readable as a key file. The key is handed up after
  // the content is checked and, if the names differ, after the user agrees.
  async function importKey([file]: File[]) {
    const read = file && readKeyFile(await file.text())
    // Set on each attempt, so a readable file also clears the error left by an earlier one.
    setInvalid(!read)
    if (!read) return
    // It counts as another company only if both the file and the form name one, and the names are
    // compared after foldCase, so a missing name raises no question.
    const isOther = read.company && company && foldCase(read.company) !== foldCase(company)
    const question = {
      title: t.subKeyImport,
      message: fillPlaceholders(t.subKeyImportCompanyMismatch, { company: read.company }),
      variant: 'warning' as const,
      confirmLabel: t.uebernehmen,
    }
    // The dialog opens only on a mismatch, because a matching file ends the condition early. If
    // the user declines, onChange isn't called and the present key stays.
    if (!isOther || (await showConfirm(question))) onChange(read.key)
  }

  async function remove() {
    const question = {
      title: t.subKeyRemove,
      message: t.subKeyRemoveConfirm,
      variant: 'danger' as const,
      confirmLabel: t.subKeyRemove,
    }
    // Only a confirmed removal is reported; cancelling changes nothing.
    if (await showConfirm(question)) onChange(undefined)
  }

  // Export needs a key, import does not, so a file can also replace a known key. On Android the
  // picker gets no type filter, so a file of another kind may reach importKey, which judges by
  // content and not by name.
  return (
    <section className="grid gap-2">
      <div className="flex items-center justify-between gap-2">
        <h3 className="font-semibold">{t.subEncryptionKey}</h3>
        <KeyStatusBadge level={status} />
      </div>
      {encryptionKey ? (
        <KnownKey encryptionKey={encryptionKey} />
      ) : (
        <NewKey onChange={onChange} isGiver={isGiver} />
      )}
      <div className="flex flex-wrap gap-2">
        {hasFiles && encryptionKey && (
          <Button
            size="sm"
            onClick={() =>
              downloadText(
                writeKeyFile({ company, key: encryptionKey }),
                nameKeyFile(company),
                'application/json',
              )
            }
          >
            {t.subKeyExport}
          </Button>
        )}
        {hasFiles && (
          <FileButton
            size="sm"
            accept={isAndroid() ? undefined : '.pdrkey,application/json'}
            onFiles={(files) => void importKey(files)}
          >
            {t.subKeyImport}
          </FileButton>
        )}
        {encryptionKey && (
          <Button variant="ghost" size="sm" className="ml-auto" onClick={() => void remove()}>
            {t.subKeyRemove}
          </Button>
        )}
      </div>
      {isInvalid && <Notice tone="error">{t.subKeyImportInvalid}</Notice>}
    </section>
  )
}

/**
 * Displays the key read-only. It is hidden at first, and the visibility is forgotten when the
 * component unmounts.
 */
function KnownKey({ encryptionKey }: { encryptionKey: string }) {
  const { t } = useI18n()
  const [isShown, setShown] = useState(false)
  async function copy() {
    // Copies the key from the prop and not the text in the field, so it works while the dots are
    // shown. The toast appears only if copying succeeded.
    if (await copyTextToClipboard(encryptionKey)) {
      showToast({ text: t.subKeyCopied, tone: 'success' })
    }
  }
  // The mask is 24 dots whatever the key, so it doesn't give away the length.
  return (
    <div className="flex items-center gap-1">
      <TextField
        readOnly
        label={t.subEncryptionKey}
        hideLabel
        value={isShown ? encryptionKey : '•'.repeat(24)}
        onChange={() => undefined}
        className="min-w-0 flex-1"
      />
      <IconButton
        icon={isShown ? EyeOff : Eye}
        label={isShown ? t.hide : t.show}
        onClick={() => setShown(!isShown)}
      />
      <IconButton icon={Copy} label={t.copy} onClick={() => void copy()} />
    </div>
  )
}

/**
 * Both sides can paste a key, but only the giver gets the button that generates one, so that the
 * two workshops don't each make their own.
 */
function NewKey({ onChange, isGiver }: Pick<Props, 'onChange' | 'isGiver'>) {
  const { t } = useI18n()
  // The text stays here until the button hands it up, so an unfinished key never reaches the form.
  // The button is enabled by isPartnerKey on the text as typed, while onChange receives it
  // trimmed.
  const [pasted, setPasted] = useState('')
  return (
    <>
      <p className="text-ink-soft">{isGiver ? t.subKeyHint : t.subKeyPasteHint}</p>
      {isGiver && (
        <Button className="justify-self-start" onClick={() => onChange(generateEncryptionKey())}>
          {t.subGenerateKey}
        </Button>
      )}
      <div className="flex items-end gap-2">
        <TextField
          label={t.subKeyPastePrompt}
          placeholder="PDR-…"
          value={pasted}
          onChange={setPasted}
          className="min-w-0 flex-1"
        />
        <Button disabled={!isPartnerKey(pasted)} onClick={() => onChange(pasted.trim())}>
          {t.subKeyPaste}
        </Button>
      </div>
    </>
  )
}
