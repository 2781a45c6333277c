/*
 * Lets the user choose between the origins `ch` and `eu`, and renders nothing where the scan state
 * offers no choice. It holds no state of its own: the value comes from the scan state, and a
 * choice goes back through `chooseOrigin`, which also moves a red box not yet placed.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { RadioGroup } from '../../ui/RadioGroup'
import type { DocumentScanState } from './useDocumentScan'

/** Cars cross the border: the holder stands elsewhere on the documents of the neighbours. */
export function OriginToggle({ scan }: { scan: DocumentScanState }) {
  const { t } = useI18n()
  if (!scan.showToggle) return null
  return (
    <RadioGroup
      label={t.scanDocOriginGroupLabel}
      hideLabel
      look="buttons"
      value={scan.origin}
      onChange={scan.chooseOrigin}
      options={[
        {
          value: 'ch',
          label: (
            <abbr className="no-underline" title={t.scanDocOriginChTitle}>
              {t.scanDocOriginCh}
            </abbr>
          ),
        },
        {
          value: 'eu',
          label: (
            <abbr className="no-underline" title={t.scanDocOriginEuTitle}>
              {t.scanDocOriginEu}
            </abbr>
          ),
        },
      ]}
    />
  )
}
