/*
 * Shows the dialog that leads from a chosen PDF to a job filled with its contents. The dialog is
 * there as long as docImportTarget holds a request, and useDocumentImport supplies a step that
 * selects the body: idle shows the drop area, reading a spinner, failed a notice, and read the
 * name and size of the document. Once there is a review, its sheet stands below; a document that
 * was read but gave no review is handed to UnknownDocument. Submitting calls apply, and the dialog
 * closes only if apply returns something truthy.
 */
import { FileText, FileUp } from 'lucide-react'
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import { Button } from '../../../ui/Button'
import { Dialog } from '../../../ui/Dialog'
import { DropArea } from '../../../ui/DropArea'
import { FileButton } from '../../../ui/FileButton'
import { Notice } from '../../../ui/Notice'
import { Spinner } from '../../../ui/Spinner'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { docImportTarget } from '../docImportTarget'
import type { PdfReadFailure } from '../documentTypes'
import { isImportPlanBlocked } from '../plan/importPlan'
import { summarizeImportPlan } from '../plan/summarizeImportPlan'
import { ReviewSheet } from './ReviewSheet'
import { UnknownDocument } from './UnknownDocument'
import { type Review, useDocumentImport } from './useDocumentImport'

/**
 * Maps each reason for a failed read to the key of its text. The satisfies clause makes the
 * compiler reject a reason without an entry, and as const keeps the literal keys, so that the
 * lookup in the text table stays typed.
 */
const FAILURES = {
  'too-large': 'docImportErrorTooLarge',
  'not-a-pdf': 'docImportErrorNotPdf',
  encrypted: 'docImportErrorEncrypted',
  'no-text-layer': 'docImportErrorNoText',
  unreadable: 'docImportErrorUnreadable',
} as const satisfies Record<PdfReadFailure, string>

/** Takes over the estimate that another program printed, once the user has looked it through. */
export function DocumentImportModal() {
  // Without a request nothing is rendered, so OpenedImport and the state of its hook are gone as
  // soon as the target is cleared.
  const request = docImportTarget.use()
  // A file that is dropped on the window meanwhile begins anew.
  return request && <OpenedImport key={request.id} file={request.file} />
}

function OpenedImport({ file }: { file: File | undefined }) {
  const { t } = useI18n()
  const { step, read, review, isReady, apply } = useDocumentImport(file)
  const { close } = docImportTarget
  // A missing review counts as blocked too, so there is no summary then, and the title of the
  // disabled button speaks of a block and not of a lack of changes.
  const isBlocked = !review || isImportPlanBlocked(review.plan)
  // The backdrop closes the dialog only in the idle step, so that a stray click can't throw away a
  // reading or the choices made in a review. The submit button has the step as its key: React
  // mounts a new one at each step and so applies autoFocus again, which would otherwise act only
  // at the first mount. From a list of dropped or chosen files only the first is read.
  return (
    <Dialog
      title={t.docImportModalTitle}
      size={step.name === 'read' ? 'lg' : 'md'}
      closeOnBackdrop={step.name === 'idle'}
      onClose={close}
      onSubmit={() => apply() && close()}
      footer={
        <>
          {review && !isBlocked && <Summary review={review} isReady={isReady} />}
          <Button onClick={close}>{t.cancel}</Button>
          {step.name !== 'idle' && (
            <Button
              key={step.name}
              autoFocus={isReady}
              type="submit"
              variant="primary"
              disabled={!isReady}
              title={
                isReady
                  ? undefined
                  : isBlocked
                    ? t.docImportApplyBlocked
                    : t.docImportApplyNoChanges
              }
            >
              {t.docImportApply}
            </Button>
          )}
        </>
      }
    >
      <div className="grid gap-3">
        <Notice tone="success">{t.docImportLocalOnly}</Notice>
        {step.name === 'idle' && (
          <DropArea onFiles={([dropped]) => read(dropped)}>
            <div className="grid justify-items-center gap-3 py-8 text-center">
              <FileText aria-hidden strokeWidth={1.5} className="text-ink-soft size-8" />
              <p>{t.docImportDropHint}</p>
              <FileButton
                autoFocus
                variant="primary"
                icon={FileUp}
                accept="application/pdf,.pdf"
                onFiles={([chosen]) => read(chosen)}
              >
                {t.docImportChooseFile}
              </FileButton>
            </div>
          </DropArea>
        )}
        {step.name === 'reading' && (
          <p role="status" className="grid justify-items-center gap-3 py-12">
            <Spinner className="text-accent size-8" />
            {t.docImportReading}
          </p>
        )}
        {step.name === 'failed' && <Notice tone="error">{t[FAILURES[step.reason]]}</Notice>}
        {step.name === 'read' && (
          <p className="text-ink-soft flex flex-wrap gap-x-2 text-xs">
            <span className="text-ink min-w-0 truncate font-medium">{step.doc.fileName}</span>
            {writeCount(t, 'docImportPagesRead', step.doc.pageCount, {
              pages: step.doc.pageCount,
              lines: step.doc.lines.length,
            })}
          </p>
        )}
        {step.name === 'read' && !review && <UnknownDocument doc={step.doc} />}
        {review && <ReviewSheet review={review} />}
      </div>
    </Dialog>
  )
}

function Summary({ review, isReady }: { review: Review; isReady: boolean }) {
  const { t } = useI18n()
  const written = summarizeImportPlan(review.plan)
  // The first part is there even when its counts are zero. The paint part is false without paint
  // rows, and filter(Boolean) drops it below, so that no separator is left at the end.
  const parts = [
    fillPlaceholders(t.docImportApplySummaryMoney, {
      n: written.panelsWritten,
      v: written.vehicleFieldsWritten,
      f: written.demontageItemsWritten,
      k: written.nebenkostenRowsWritten,
      p: written.teileLinesWritten,
    }),
    written.lackierungRowsWritten > 0 &&
      fillPlaceholders(t.docImportApplySummaryLack, { l: written.lackierungRowsWritten }),
  ]
  return (
    <p className="text-ink-soft min-w-0 text-xs max-sm:basis-full sm:mr-auto">
      {isReady ? parts.filter(Boolean).join(' · ') : t.docImportApplyNoChanges}
    </p>
  )
}
