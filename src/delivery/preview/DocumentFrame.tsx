import { useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { showAsSheets } from '../../documents/page/showAsSheets'

type Props = {
  title: string
  /** A page or a PDF. */
  document: string | Blob
  onPrint: () => void
  onClose: () => void
}

export function DocumentFrame({ document, ...frame }: Props) {
  return typeof document === 'string' ? (
    <PageFrame {...frame} html={document} />
  ) : (
    <PdfFrame title={frame.title} pdf={document} />
  )
}

type PageProps = Omit<Props, 'document'> & { html: string }

/**
 * Pages hold texts from other workshops: nothing in them may reach the application, so the frame
 * never gets `allow-same-origin`. It reports what happens in it.
 */
function PageFrame({ title, html, onPrint, onClose }: PageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const top = useRef(0)
  const hear = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow) return
    if (typeof data === 'number') top.current = data
    if (data === 'print') onPrint()
    if (data === 'close') onClose()
  })
  useEffect(() => {
    const listen = (event: MessageEvent<unknown>) => hear(event)
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])
  // Another variant appears at the place where the one before was read.
  const sheets = useMemo(() => showAsSheets(html, top.current), [html])
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-scripts"
      srcDoc={sheets}
      className="size-full"
    />
  )
}

/** The viewer's own buttons would say again what the dialog offers. */
const PLAIN_VIEWER = '#toolbar=0&navpanes=0&view=FitH'

/** With a sandbox the browser's viewer would stay empty. */
function PdfFrame({ title, pdf }: { title: string; pdf: Blob }) {
  const url = useMemo(() => URL.createObjectURL(pdf), [pdf])
  useEffect(() => () => URL.revokeObjectURL(url), [url])
  return <iframe title={title} src={url + PLAIN_VIEWER} className="size-full" />
}
