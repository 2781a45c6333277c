import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { ReleaseNotesModal } from './ReleaseNotesModal'
import { readReleaseNotes } from './readReleaseNotes'

type Props = { version: string; releaseNotes: string; onDownload?: () => unknown }

/** Stands beside the offer of a version that says what it brings. */
export function NotesButton({ releaseNotes, ...release }: Props) {
  const { t } = useI18n()
  const [isOpen, setOpen] = useState(false)
  const notesText = readReleaseNotes(releaseNotes)
  if (!notesText) return null
  return (
    <>
      <Button variant="ghost" onClick={() => setOpen(true)}>
        {t.updaterReleaseNotes}
      </Button>
      {isOpen && (
        <ReleaseNotesModal {...release} notesText={notesText} onClose={() => setOpen(false)} />
      )}
    </>
  )
}
