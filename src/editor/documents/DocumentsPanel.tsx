/*
 * Lists the documents of the open job in a folding card and takes in new PDF files. The card
 * starts open, and is pointed at, when the documents of this job are being sought.
 */
import { FilePlus2 } from 'lucide-react'
import { useEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { FileButton } from '../../ui/FileButton'
import { FoldingCard } from '../../ui/FoldingCard'
import { DocumentRow } from './DocumentRow'
import { ingestDocumentFiles } from './documentChanges'
import { areDocumentsSought, pointAtDocuments } from './documentsSign'

/** What belongs to the job on paper: the insurer's order, letters, notes. */
export function DocumentsPanel() {
  const { t } = useI18n()
  const attached = useOpenJob((job) => job.attachedDocuments)
  // A missing list and an empty one look the same here, but only the missing one disables the
  // button for adding files further down.
  const documents = attached ?? []
  const content = useRef<HTMLDivElement>(null)
  // Asked once, when the panel mounts, and kept in state: later renders neither ask again nor
  // follow a change of the job.
  const [isSought] = useState(() => areDocumentsSought(useOpenJob.getState().currentEstimateId))
  useEffect(() => {
    // Has to wait for the effect, because the ref is filled only after rendering; the nearest
    // `section` around the content is what gets pointed at.
    if (isSought) pointAtDocuments(content.current?.closest('section'))
  }, [isSought])
  return (
    <FoldingCard
      title={t.documentsTitle}
      detail={documents.map(({ filename }) => filename).join(', ')}
      defaultOpen={isSought}
      badge={
        documents.length > 0 && (
          <span className="text-ink-soft font-normal tabular-nums">{documents.length}</span>
        )
      }
    >
      <div ref={content} className="grid grid-cols-1 gap-3">
        {documents.length > 0 && (
          <ul className="divide-rule divide-y">
            {documents.map((document) => (
              <DocumentRow key={document.id} document={document} />
            ))}
          </ul>
        )}
        <FileButton
          accept=".pdf"
          multiple
          icon={FilePlus2}
          disabled={!attached}
          onFiles={ingestDocumentFiles}
        >
          {t.documentsAdd}
        </FileButton>
      </div>
    </FoldingCard>
  )
}
