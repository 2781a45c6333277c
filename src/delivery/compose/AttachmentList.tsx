/*
 * Shows the attachments of a mail in two groups with checkboxes, warns about their number and
 * size, and opens a file on a click. The ticks belong to the mail: a change is worked out from
 * mail.attachments and handed up through onChange. The list from useMadeFiles serves the display,
 * and what was ticked at the start decides in which group a file stands.
 */
import { type MouseEvent, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { errorText } from '../../utils/errorText'
import { formatFileSize } from '../../utils/formatFileSize'
import type { MailAttachment } from '../mailAttachment'
import { showFile } from '../preview/showFile'
import type { MailPartProps } from './RecipientFields'
import { tickReports, toggleAttachment } from './toggleAttachment'
import { useMadeFiles } from './useMadeFiles'

/** Some servers refuse more, and the logo of the signature counts too. */
const MAX_FILES = 10
/**
 * Compared strictly with the sum of sizeBytes: exactly 10,485,760 bytes give no warning yet, while
 * exactly 10 files already do. Neither warning keeps the mail from being sent.
 */
const MAX_BYTES = 10 * 1024 * 1024

/** What goes along by itself stands first; what else there is, below. */
export function AttachmentList({ mail, onChange }: MailPartProps) {
  const { t } = useI18n()
  const attachments = useMadeFiles(mail.attachments)
  // Set once, when the list first appears: a file keeps its place when its tick changes instead of
  // jumping to the other group. An id that turns up later stands below.
  const [proposed] = useState(
    () => new Set(attachments.filter((it) => it.isTicked).map(({ id }) => id)),
  )
  // Starts from mail.attachments and not from the list of useMadeFiles, so the display's own
  // version is not written back into the mail.
  const toggle = (id: string) => onChange({ attachments: toggleAttachment(mail.attachments, id) })
  const ticked = attachments.filter((attachment) => attachment.isTicked)
  const first = attachments.filter(({ id }) => proposed.has(id))
  const others = attachments.filter(({ id }) => !proposed.has(id))
  const reports = attachments.filter(({ isMainReport }) => isMainReport)
  // With two of three reports ticked the common box is indeterminate, with three it is checked,
  // with none it is empty.
  const tickedReports = reports.filter(({ isTicked }) => isTicked)
  // A paper from attachPaper starts with sizeBytes 0 and adds nothing to the sum as long as that
  // stands.
  const bytes = ticked.reduce((sum, { sizeBytes }) => sum + sizeBytes, 0)
  return (
    <>
      <Group
        title={`${t.emailPreviewAttachments} (${ticked.length})`}
        attachments={first}
        onToggle={toggle}
      />
      {reports.length > 1 && (
        <Checkbox
          label={t.allReports}
          checked={tickedReports.length === reports.length}
          indeterminate={tickedReports.length > 0 && tickedReports.length < reports.length}
          onChange={(isTicked) =>
            onChange({ attachments: tickReports(mail.attachments, isTicked) })
          }
        />
      )}
      <Group title={t.emailOptionalAttach} attachments={others} onToggle={toggle} />
      {ticked.length >= MAX_FILES && (
        <Notice tone="warning">{t.emailTooManyAttachmentsHint}</Notice>
      )}
      {bytes > MAX_BYTES && (
        <Notice tone="warning" title={t.emailAttachmentsTooLarge}>
          {t.emailAttachmentsTooLargeHint.replace('{size}', formatFileSize(bytes))}
        </Notice>
      )}
    </>
  )
}

type GroupProps = {
  title: string
  attachments: readonly MailAttachment[]
  onToggle: (id: string) => void
}

function Group({ title, attachments, onToggle }: GroupProps) {
  if (attachments.length === 0) return null
  return (
    <section>
      <h3 className="text-ink-soft mb-1 text-xs font-medium">{title}</h3>
      <ul>
        {attachments.map((attachment) => (
          <li key={attachment.id} className="flex items-start gap-2">
            <Checkbox
              aria-label={attachment.filename}
              checked={attachment.isTicked}
              disabled={attachment.isLocked}
              onChange={() => onToggle(attachment.id)}
            />
            <FileName {...attachment} />
          </li>
        ))}
      </ul>
    </section>
  )
}

/** A click shows the file as it will be sent. */
function FileName(attachment: MailAttachment) {
  const { t } = useI18n()
  const [isLoading, setLoading] = useState(false)
  const [failure, setFailure] = useState('')
  const { filename, label, sizeBytes, isBeingMade } = attachment
  // currentTarget is taken out at once, because React resets it after the event and it would be
  // null once the file has loaded.
  const show = async ({ currentTarget: name }: MouseEvent) => {
    setLoading(true)
    setFailure('')
    try {
      const file = await attachment.getFile()
      // Whoever has sent or left the mail meanwhile is busy with something else.
      if (file && name.isConnected) await showFile(file, filename)
    } catch (error) {
      // Errors from making the file and from showing it both end here and appear below its name;
      // one without a text gets a general message.
      setFailure(errorText(error) || t.errorLoadingEstimate)
    } finally {
      // Frees the button after success, failure and a missing file alike; it would stay disabled
      // otherwise.
      setLoading(false)
    }
  }
  return (
    <button
      type="button"
      title={t.anzeigen}
      disabled={isLoading}
      onClick={show}
      className="group coarse:py-3 flex min-w-0 flex-1 items-baseline gap-2 py-0.5 text-left"
    >
      <span className="min-w-0 flex-1 wrap-break-word">
        <span className="group-hover:underline">{filename}</span>
        {label && <span className="text-ink-soft block text-xs">{label}</span>}
        {failure && <span className="block text-xs text-red-700">{failure}</span>}
      </span>
      {isLoading || isBeingMade ? (
        <Spinner />
      ) : (
        sizeBytes > 0 && (
          <span className="text-ink-soft shrink-0 text-xs tabular-nums">
            {formatFileSize(sizeBytes)}
          </span>
        )
      )}
    </button>
  )
}
