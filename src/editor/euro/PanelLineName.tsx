import { useI18n } from '../../locales/LocaleProvider'
import { PanelName } from '../hail/PanelName'
import { TwinNote } from '../hail/TwinNote'
import { usePanel } from '../hail/usePanel'
import { PanelOrientation } from './PanelOrientation'
import { hasWork, useIsBvat } from './tariffs'

/** On the phone: the name of a panel opens its counts, and small words say what is switched on. */
export function PanelLineName({ panelId }: { panelId: string }) {
  const { t } = useI18n()
  const isBvat = useIsBvat()
  const marks = usePanel(panelId, (one) => ({
    text: [
      one.aluminium && t.aluminium,
      one.glueTech && hasWork(one, isBvat) && t.glueTech,
      isBvat && one.vordrucken && t.vordrucken,
      !isBvat && one.upexPtp === 'ptp' && t.upexPtpShort,
      !isBvat && one.upexPtp === 'voilage' && t.upexVoilageShort,
      one.neuTeil && t.neuTeilShort,
    ]
      .filter(Boolean)
      .join(' · '),
  }))
  return (
    <>
      <PanelOrientation panelId={panelId}>
        {/* A press anywhere on the line opens it, and so does the focus. */}
        <button type="button" data-panel-line className="text-left">
          <PanelName panelId={panelId} />
        </button>
      </PanelOrientation>
      <span className="block truncate text-xs font-medium text-emerald-800 group-data-in-use/line:hidden empty:hidden">
        {marks?.text}
      </span>
      <TwinNote panelId={panelId} />
    </>
  )
}
