/*
 * Shows one attached document as a row: its name opens it, the badge moves it to the next
 * category, and two buttons rename or remove it. While it is being renamed, a text field takes the
 * place of the name. The row holds only that switch itself; changes go through `documentChanges`
 * to the open job, from where the document comes back as a prop.
 */
import { Pencil, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { splitFileName } from '../../host/jobFolders/freeFileName'
import { useI18n } from '../../locales/LocaleProvider'
import { getDocumentCategoryLabel } from '../../records/jobs/documentCategories'
import type { DocumentCategory, DocumentRecord } from '../../records/types/document'
import { Badge, type Tone } from '../../ui/Badge'
import { IconButton } from '../../ui/IconButton'
import { TextBox } from '../../ui/TextBox'
import { useFocusReturn } from '../../ui/useFocusReturn'
import { formatFileSize } from '../../utils/formatFileSize'
import {
  openDocument,
  removeDocument,
  renameDocument,
  stepDocumentCategory,
} from './documentChanges'

/**
 * The `Record` type makes a new category fail to compile until it has a tone here.
 */
const DOCUMENT_CATEGORY_BADGES: Record<DocumentCategory, Tone> = {
  insurance: 'blue',
  customer: 'green',
  internal: 'amber',
  other: 'slate',
}

export function DocumentRow({ document }: { document: DocumentRecord }) {
  const { t } = useI18n()
  // Records may lack these fields: a missing category shows as 'other', the same value from which
  // `stepDocumentCategory` goes on.
  const { id, filename = '', category = 'other', sizeBytes } = document
  const [isRenaming, setRenaming] = useState(false)
  const label = getDocumentCategoryLabel(category, t)
  return (
    <li className="py-1.5 first:pt-0">
      {isRenaming ? (
        <NameField document={document} onClose={() => setRenaming(false)} />
      ) : (
        <button
          type="button"
          title={`${t.documentsOpen}: ${filename}`}
          onClick={() => openDocument(document)}
          className="text-accent h-control block w-full truncate text-left font-medium hover:underline"
        >
          {filename}
        </button>
      )}
      <div className="flex items-center gap-2">
        <button
          type="button"
          title={label}
          onClick={() => stepDocumentCategory(id)}
          className="reach"
        >
          <Badge tone={DOCUMENT_CATEGORY_BADGES[category]}>{label ?? category}</Badge>
        </button>
        <span className="text-ink-soft flex-1 text-xs tabular-nums">
          {sizeBytes !== undefined && formatFileSize(sizeBytes)}
        </span>
        <IconButton
          icon={Pencil}
          size="sm"
          label={t.documentsRename}
          onClick={() => setRenaming(true)}
        />
        <IconButton
          icon={Trash2}
          size="sm"
          label={t.documentsRemove}
          onClick={() => removeDocument(id)}
        />
      </div>
    </li>
  )
}

/** Without the ending, which stays unless another one is typed. */
function NameField({ document, onClose }: { document: DocumentRecord; onClose: () => void }) {
  const { t } = useI18n()
  // For 'Brief.pdf' the field starts with 'Brief'; `renameDocument` puts the ending back.
  const [name] = splitFileName(document.filename ?? '')
  const [typed, setTyped] = useState(name)
  useFocusReturn()
  // Enter and leaving the field both end here. Empty text, or text that is the old name once
  // trimmed, closes the field without renaming: ' Brief ' for 'Brief.pdf' changes nothing.
  function leave() {
    const text = typed.trim()
    // Not awaited, so the field closes at once; if the bytes can't be read, `renameDocument`
    // reports it by itself.
    if (text && text !== name) void renameDocument(document.id, text)
    onClose()
  }
  return (
    <TextBox
      aria-label={t.documentsRename}
      autoFocus
      value={typed}
      onChange={(event) => setTyped(event.target.value)}
      onBlur={leave}
      onKeyDown={(event) => {
        if (event.key === 'Enter') leave()
        // Closes without going through `leave`, so what was typed is dropped.
        if (event.key === 'Escape') onClose()
      }}
    />
  )
}
