/*
 * Sets what the rows of an invoice show: a detail line made from a template, figures, the damage
 * type and the discount. The template is rendered on the spot with two sample orders, and the
 * result stands as a hint below its field. Switches that need more than their own field go through
 * change, the plain ones through SettingSwitch.
 */
import {
  DEFAULT_ROW_DETAIL_TEMPLATE,
  isRowDetailEnabled,
  renderInvoiceRowDetail,
} from '../../documents/invoice/rowDetail'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import type { AppSettings } from '../../records/types/settings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Switch } from '../../ui/Switch'
import { localizeTemplatePlaceholders } from '../../utils/templateVariables'
import { DefaultedText } from '../fields/DefaultedText'
import { Placeholders } from '../fields/Placeholders'
import { SampleInvoiceButton } from '../fields/SampleInvoiceButton'
import { SettingSwitch } from '../fields/SettingFields'

const ORDER = { orderNo: 'A-2026-014' }
/**
 * One order has a plate and no chassis number, the other the reverse, so the preview shows what
 * the template makes of each. The caller takes them apart by position, so their order matters.
 */
const listSamples = (region: string | undefined) => [
  { ...ORDER, rego: getContactPlaceholders(region).plate, vin: '' },
  { ...ORDER, rego: '', vin: 'WVWZZZ1KZAW123456' },
]

/**
 * Without a value of its own, the figures for subcontractors follow the general ones, which count
 * as on unless they are false. If neither was ever set, this gives true. The general switch stores
 * that answer along with its own change: turned off, it leaves false for the general figures and
 * true for subcontractors, who would otherwise lose theirs too.
 */
const showsSubFigures = ({ invoiceRowFiguresSubEnabled, invoiceRowFiguresEnabled }: AppSettings) =>
  invoiceRowFiguresSubEnabled ?? invoiceRowFiguresEnabled !== false

export function RowDetailsCard() {
  const { t, locale } = useI18n()
  const settings = useSettings()
  // An emptied template counts as none, so the preview uses the default.
  const template = settings.invoiceRowDetailTemplate || DEFAULT_ROW_DETAIL_TEMPLATE
  // When off, the template part is just dimmed and can still be edited.
  const isOn = isRowDetailEnabled(settings)
  // Merges into the settings of the moment, not those of the last render.
  const change = (part: AppSettings) => editSettings((now) => ({ ...now, ...part }))
  // A template that leaves nothing for an order shows a dash.
  const [plate, chassis] = listSamples(settings.region).map(
    (job) => renderInvoiceRowDetail(template, job, t) || '—',
  )
  return (
    <div className="space-y-2">
      <Switch
        label={t.invoiceRowDetailEnabledLabel}
        hint={t.invoiceRowDetailEnabledHint}
        checked={isOn}
        onChange={(invoiceRowDetailEnabled) => change({ invoiceRowDetailEnabled })}
      />
      <div className={isOn ? 'space-y-2' : 'space-y-2 opacity-60'}>
        <p className="text-ink-soft text-sm">
          {t.invoiceRowDetailTemplateHint}{' '}
          {localizeTemplatePlaceholders(t.invoiceRowDetailFallbackNote, locale)}
        </p>
        <Placeholders
          label={t.invoiceRowDetailPlaceholdersLabel.replace(/:$/, '')}
          names="Kennzeichen AuftragsNr"
        />
        <DefaultedText
          field="invoiceRowDetailTemplate"
          label={t.invoiceRowDetailTemplateLabel}
          usual={localizeTemplatePlaceholders(DEFAULT_ROW_DETAIL_TEMPLATE, locale)}
          hint={`${t.invoiceRowDetailPreviewLabel} ${plate} ${t.orSeparator} ${chassis}`}
          // An older business switched the line on by its template alone.
          pinned={{ invoiceRowDetailEnabled: isOn }}
        />
      </div>
      <Switch
        label={t.invoiceRowFiguresLabel}
        hint={t.invoiceRowFiguresHint}
        checked={settings.invoiceRowFiguresEnabled}
        // The bills of subcontractors keep theirs as they are.
        onChange={(invoiceRowFiguresEnabled) =>
          change({
            invoiceRowFiguresEnabled,
            invoiceRowFiguresSubEnabled: showsSubFigures(settings),
          })
        }
      />
      <Switch
        label={t.invoiceRowFiguresSubLabel}
        hint={t.invoiceRowFiguresSubHint}
        checked={showsSubFigures(settings)}
        onChange={(invoiceRowFiguresSubEnabled) => change({ invoiceRowFiguresSubEnabled })}
      />
      <SettingSwitch
        field="invoiceShowDamageType"
        label={t.invoiceShowDamageTypeLabel}
        hint={t.invoiceShowDamageTypeHint}
      />
      <SettingSwitch
        field="invoiceShowDiscount"
        label={t.invoiceShowDiscountLabel}
        hint={nameVat(t.invoiceShowDiscountHint, t, settings.region)}
      />
      <SampleInvoiceButton />
    </div>
  )
}
