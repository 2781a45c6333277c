/*
 * Shows the notes of one version as text, with a download button if the caller passes an action
 * for it. The line breaks in the notes are kept by the paragraph's style, so the text needs no
 * markup.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

type Props = {
  version: string
  notesText: string
  onClose: () => void
  onDownload?: () => unknown
}

export function ReleaseNotesModal({ version, notesText, onClose, onDownload }: Props) {
  const { t } = useI18n()
  // Starts the download and closes at once, without waiting for a result.
  function download() {
    onDownload?.()
    onClose()
  }
  return (
    <Dialog
      closeOnBackdrop
      title={fillPlaceholders(t.updaterReleaseNotesTitle, { version })}
      onClose={onClose}
      footer={
        <>
          <Button onClick={onClose}>{t.close}</Button>
          {onDownload && (
            <Button variant="primary" onClick={download}>
              {t.updaterDownloadButton}
            </Button>
          )}
        </>
      }
    >
      <p className="whitespace-pre-line">{notesText}</p>
    </Dialog>
  )
}
