/*
 * Reads a chosen or dropped contacts file and opens the preview with the result. Reading changes
 * no contacts: a failure becomes a notice below the button, and a success sets the state that
 * shows ContactsImportPreview. Closing the preview clears that state again.
 */
import { useState } from 'react'
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import type { ContactsExport } from '../../records/contactImport/parseContactsExport'
import { currentTexts } from '../../storage/stores/currentTexts'
import { DropArea } from '../../ui/DropArea'
import { FileButton } from '../../ui/FileButton'
import { Notice } from '../../ui/Notice'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { ContactsImportPreview } from './ContactsImportPreview'

type Read = ContactsExport & { fileName: string }

/** Takes over the contacts of another program, after a look at what will happen. */
export function ContactsImportSection({ onDone }: { onDone?: () => void }) {
  const { t } = useI18n()
  // Excel ends its Unicode text with ".txt"; Android takes exports for all sorts of files.
  const accept = isAndroid() ? undefined : '.csv,.txt,text/csv'
  const [read, setRead] = useState<Read>()
  const [problem, setProblem] = useState<string>()
  const [isReading, setReading] = useState(false)

  // Takes the first file and ignores further ones; an empty list leaves everything as it was.
  async function choose([file]: File[]) {
    if (!file) return
    setReading(true)
    setProblem(undefined)
    try {
      // Set only once the whole file has been read and checked, so the preview never gets half a
      // result.
      setRead({ ...(await readContacts(file)), fileName: file.name })
    } catch (failure) {
      setProblem(errorText(failure))
    } finally {
      // Runs after a failure too, or the button would stay busy.
      setReading(false)
    }
  }

  return (
    <div className="grid gap-3">
      <p>{t.contactsImportDescription}</p>
      <DropArea onFiles={(files) => void choose(files)}>
        <FileButton accept={accept} busy={isReading} onFiles={(files) => void choose(files)}>
          {t.contactsImportButton}
        </FileButton>
      </DropArea>
      {problem && <Notice tone="error">{problem}</Notice>}
      {read && (
        <ContactsImportPreview read={read} onClose={() => setRead(undefined)} onDone={onDone} />
      )}
    </div>
  )
}

/** Throws what to tell the user; nothing has changed then. */
async function readContacts(file: File): Promise<ContactsExport> {
  // The parsers are loaded when a file is read, not when the section is shown.
  const { decodeCsvBytes, parseCsv } = await import('../../records/contactImport/csvText')
  const { parseContactsExport } = await import('../../records/contactImport/parseContactsExport')
  const bytes = new Uint8Array(await file.arrayBuffer())
  const { rows, brokenLine: n } = parseCsv(decodeCsvBytes(bytes))
  const read = parseContactsExport(rows)
  const { contactsImportInvalidFile, contactsImportBrokenQuote, contactsImportEmpty } =
    currentTexts()
  // The order decides which message appears: a file in no known format is called invalid even if
  // it also has a broken quote.
  if (!read) throw new Error(contactsImportInvalidFile)
  // Candidates may have been found despite the broken quote, but the file is refused as a whole.
  // The test is against undefined, as a number of any size is a finding.
  if (n !== undefined) throw new Error(fillPlaceholders(contactsImportBrokenQuote, { n }))
  if (read.candidates.length === 0) throw new Error(contactsImportEmpty)
  return read
}
