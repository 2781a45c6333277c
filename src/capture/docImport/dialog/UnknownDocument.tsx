import { useI18n } from '../../../locales/LocaleProvider'
import { Notice } from '../../../ui/Notice'
import type { PdfTextDocument } from '../documentTypes'

/** Enough to see what was read. More lines than any estimate has would hold up the window. */
const MOST_LINES = 2000

export function UnknownDocument({ doc }: { doc: PdfTextDocument }) {
  const { t } = useI18n()
  const text = doc.lines
    .slice(0, MOST_LINES)
    .map((line) => `${String(line.page).padStart(2)}  ${line.text}`)
    .join('\n')
  return (
    <>
      <Notice tone="warning">{t.docImportKindUnknown}</Notice>
      <pre className="border-rule bg-quiet overflow-x-auto rounded-md border p-3 font-mono text-xs">
        {text}
      </pre>
    </>
  )
}
