/*
 * Offers a button that opens the release notes of a version in a dialog. The text is read for the
 * current locale on each render, and the open state lives here, so the dialog is mounted just
 * while it is shown.
 */
import { useState } from 'react'
import type { ReleaseNotes } from '../../host/updaterStatus'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { ReleaseNotesModal } from './ReleaseNotesModal'
import { readReleaseNotes } from './readReleaseNotes'

type Props = { release: ReleaseNotes & { version: string }; onDownload?: () => unknown }

/** Stands beside the offer of a version that says what it brings. */
export function NotesButton({ release, ...action }: Props) {
  // The hooks run before the early return below, as React needs them in the same order on each
  // render. Without notes no button appears.
  const { t, locale } = useI18n()
  const [isOpen, setOpen] = useState(false)
  const notesText = readReleaseNotes(release, locale)
  if (!notesText) return null
  return (
    <>
      <Button variant="ghost" onClick={() => setOpen(true)}>
        {t.updaterReleaseNotes}
      </Button>
      {isOpen && (
        <ReleaseNotesModal
          {...action}
          version={release.version}
          notesText={notesText}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  )
}
