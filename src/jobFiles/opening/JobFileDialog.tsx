/*
 * Opens the file held in shownFile and shows what comes of it: a spinner while it is read, its
 * content, a request for the key, or the reason why it can't be opened. The result of
 * openReceivedFile is the whole state, and a key that is tried replaces it with a new result.
 */
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { isQuestionOpen } from '../../ui/isLayerOpen'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { useRead } from '../../utils/useRead'
import { wait } from '../../utils/wait'
import { JobFileFrame } from './JobFileFrame'
import type { JobFileKind } from './jobFileKind'
import { KeyEntry } from './KeyEntry'
import { type FileState, openReceivedFile } from './openReceivedFile'
import { type ReceivedFile, shownFile } from './receivedFiles'

type Props = { kinds: readonly JobFileKind[] }

/** Nobody has to know what kind of file he got: this opens all of them. */
export function JobFileDialog({ kinds }: Props) {
  const file = shownFile.use()
  // The key starts another file with an empty state, so that the content of the one before is not
  // shown for it.
  return file && <OpenedFile key={file.id} file={file} kinds={kinds} />
}

const LOOK_AGAIN_MS = 200

/** Else the next Enter, meant for the question, would import the job below it. */
async function whenUnasked() {
  // isQuestionOpen tells about the moment only, so it is asked again every 200 ms.
  while (isQuestionOpen()) await wait(LOOK_AGAIN_MS)
  return true
}

function OpenedFile({ file, kinds }: Props & { file: ReceivedFile }) {
  const { t } = useI18n()
  const [isFree] = useRead(whenUnasked)
  const [state, setState] = useState<FileState>()
  // Reading begins at once, even while a question still holds back the display. A new kinds array
  // would read the file again, so callers should pass the same one on each render.
  useEffect(() => void openReceivedFile(file, kinds).then(setState), [file, kinds])

  if (!isFree) return null
  if (state?.name === 'shown') return state.content
  if (state?.name === 'locked') {
    const tryKey = async (key: string) => setState(await openReceivedFile(file, kinds, key))
    return <KeyEntry isWrong={state.isKeyWrong} onKey={tryKey} />
  }
  // What is left is either a file still being read, without a state, or one that failed with a
  // reason.
  return (
    <JobFileFrame
      state="unread"
      title={state ? t.jobTransferInvalidFile : t.jobTransferImportTitle}
    >
      {state ? (
        <Notice tone="error" className="whitespace-pre-line">
          {state.reason}
        </Notice>
      ) : (
        <p className="flex items-center gap-2">
          <Spinner /> {t.analyzing}
        </p>
      )}
    </JobFileFrame>
  )
}
