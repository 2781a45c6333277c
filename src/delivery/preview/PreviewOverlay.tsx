/*
 * Shows what `previewTarget` holds: the chosen variant is loaded by `useDocument`, drawn by
 * `DocumentFrame`, and its actions become the buttons of the footer, run by `useActions`. Choosing
 * another variant changes both the document and the buttons. Printing can start from a button,
 * from the keys in this window or from a message of the frame, and all three end in the same
 * `run`. A failed load and a failed action are kept apart, and the one of the action is shown
 * first.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { cleanupPreviewStaging, stagePreviewHtml } from '../../host/android/stagedPages'
import { useI18n } from '../../locales/LocaleProvider'
import { type PreviewVariant, previewTarget } from '../../state/previewTarget'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { RadioGroup } from '../../ui/RadioGroup'
import { Spinner } from '../../ui/Spinner'
import { errorText } from '../../utils/errorText'
import { DocumentFrame } from './DocumentFrame'

type Action = PreviewVariant['actions'][number]

/** A document as it would be printed, and what can be done with it. */
export function PreviewOverlay() {
  const { t } = useI18n()
  // With no target these defaults leave an empty title and no variants: `variant` is then
  // undefined, nothing is loaded and there are no buttons.
  const { title = '', notice, variants = [], start = 0 } = previewTarget.use() ?? {}
  // `start` counts only when the overlay is mounted. From then on the choice is kept here as an
  // index into `variants`.
  const [chosen, choose] = useState(start)
  const variant = variants[chosen]
  const { shown, failure: loadFailure } = useDocument(variant)
  const { running, failure, run } = useActions()
  const actions = variant?.actions ?? []
  // A variant without a print action, such as a draft invoice with its empty list, makes this do
  // nothing.
  const print = () => {
    const action = actions.find(({ isPrint }) => isPrint)
    if (action) void run(action)
  }
  usePrintKey(print)
  return (
    <Dialog
      title={title}
      size="page"
      flush
      onClose={previewTarget.close}
      footer={
        <>
          {variants.length > 1 && (
            <RadioGroup
              label={t.vorschau}
              hideLabel
              look="buttons"
              className="sm:mr-auto"
              value={chosen}
              onChange={choose}
              options={variants.map(({ label }, value) => ({ value, label }))}
            />
          )}
          {actions.map((action, index) => (
            <Button
              key={action.label}
              icon={action.icon}
              variant={index === actions.length - 1 ? 'primary' : 'secondary'}
              autoFocus={index === actions.length - 1}
              busy={running === action.label}
              disabled={running !== undefined && running !== action.label}
              onClick={() => void run(action)}
            >
              {action.label}
            </Button>
          ))}
        </>
      }
    >
      <div className="bg-desk flex h-full flex-col">
        {notice && (
          <Notice tone="warning" band>
            {notice}
          </Notice>
        )}
        {shown === undefined ? (
          <div className="text-ink-soft grid flex-1 place-items-center">
            {loadFailure ? t.previewUnavailable : <Spinner label={`${t.vorschau}…`} />}
          </div>
        ) : (
          <DocumentFrame
            title={title}
            document={shown}
            onPrint={print}
            onClose={previewTarget.close}
          />
        )}
        {(failure ?? loadFailure) && (
          <Notice tone="error" band>
            {failure ?? loadFailure}
          </Notice>
        )}
      </div>
    </Dialog>
  )
}

/** The document before stays in sight until the next one is there. */
function useDocument(variant: PreviewVariant | undefined) {
  const { t } = useI18n()
  const [state, setState] = useState<{ shown?: string | Blob; failure?: string }>({})
  // As an effect event it reads the texts of the latest render, so `t` needn't be a dependency and
  // a change of language doesn't load the document again. The state is replaced as a whole: after
  // a failure the document before is gone too, and can't be taken for the variant now chosen.
  const fail = useEffectEvent((error: unknown) => {
    console.error('Error previewing job PDF:', error)
    setState({ failure: t.errorCreatePreview })
  })
  useEffect(() => {
    // Guards against a slow load: when the user goes from the first variant to the second and the
    // first arrives last, its result is dropped.
    let isCurrent = true
    // A PDF passes through as it is, with nothing to clean up. Only pages are staged, and what is
    // shown is the `html` that staging gives back.
    const staged = variant?.load().then(async (document) => {
      if (typeof document !== 'string') return { html: document, cleanupPath: null }
      return stagePreviewHtml(document)
    })
    staged?.then(
      ({ html }) => isCurrent && setState({ shown: html }),
      (error: unknown) => isCurrent && fail(error),
    )
    // Clean-up waits for the promise and not for the state, so a page that is staged only after
    // the user has moved on is removed as well. The empty `catch` is for a load that failed: while
    // it was current, the handler above has told of it.
    return () => {
      isCurrent = false
      void staged?.then(({ cleanupPath }) => cleanupPreviewStaging(cleanupPath)).catch(() => {})
    }
  }, [variant])
  return state
}

/** One at a time. What fails is told where it was started. */
function useActions() {
  const { t } = useI18n()
  const [running, setRunning] = useState<string>()
  const [failure, setFailure] = useState<string>()
  // The label marks which action is running and is the key of its button, so the labels within one
  // variant must differ.
  async function run({ label, run: start, closesPreview }: Action) {
    if (running) return
    setRunning(label)
    setFailure(undefined)
    try {
      await start()
      // Reached only when the action went through. After a failure the preview stays open, since
      // the message is shown in it.
      if (closesPreview) previewTarget.close()
    } catch (error) {
      console.error(`${label}:`, error)
      setFailure(`${t.actionFailed.replace('{action}', label)} ${errorText(error)}`)
    } finally {
      setRunning(undefined)
    }
  }
  return { running, failure, run }
}

/** It would print the application. */
function usePrintKey(print: () => void) {
  const hear = useEffectEvent((event: KeyboardEvent) => {
    // The browser's own printing is held back even when the variant has nothing to print. Keys
    // pressed inside the frame don't arrive here; the page reports those by message.
    if (event.key !== 'p' || !(event.ctrlKey || event.metaKey)) return
    event.preventDefault()
    print()
  })
  // Listens once for as long as the overlay is mounted; `hear` still calls the `print` of the
  // latest render, and so the action of the variant now shown.
  useEffect(() => {
    const listen = (event: KeyboardEvent) => hear(event)
    window.addEventListener('keydown', listen)
    return () => window.removeEventListener('keydown', listen)
  }, [])
}
