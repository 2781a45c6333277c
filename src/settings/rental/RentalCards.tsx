/*
 * Provides the settings cards for rental agreements, apart from the fleet: the main switch, excess
 * amounts, included cover, terms, invoice texts and mail texts. Each card reads the shared rental
 * settings through one hook and writes its changes back through setRentalSettings, keeping no
 * draft of its own. Wherever a text can be replaced, the card gives UsualText both the workshop's
 * own version and the translated usual one.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { rentalExcessCategories, rentalInsuranceOptions } from '../../records/rentalLabels'
import type { RentalExcess } from '../../records/types/rentalSettings'
import { useSettings } from '../../storage/stores/settings'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { NumberField } from '../../ui/NumberField'
import { Switch } from '../../ui/Switch'
import { patchFields } from '../../utils/patchFields'
import { UsualText } from '../fields/UsualText'
import { OwnTexts } from '../mail/OwnTexts'
import { useMailLanguage } from '../mail/useMailLanguage'
import { setRentalSettings, useRentalSettings } from './rentalSettings'

/**
 * A missing flag counts as off. Switching off adds a note but hides no other card, because the
 * test in rentalCards.ts looks at the region and not at this flag.
 */
export function RentalSwitchCard() {
  const { t } = useI18n()
  const { enabled = false } = useRentalSettings()
  return (
    <div className="space-y-2">
      <Switch
        label={t.mietfahrzeugEnableTitle}
        hint={t.mietfahrzeugEnableHint}
        checked={enabled}
        onChange={(isOn) => setRentalSettings({ enabled: isOn })}
      />
      {!enabled && <p className="text-ink-soft text-sm">{t.mietfahrzeugDisabledNote}</p>}
    </div>
  )
}

/**
 * A stored 0 is passed to the field as 0, and a cleared field hands on undefined. This differs
 * from the daily rate in FleetCard, where both become 0.
 */
export function RentalExcessCard() {
  const { t } = useI18n()
  const { excess = {} } = useRentalSettings()
  const currency = useSettings(({ region }) => getDefaultCurrencyCode(region))
  // The excess amounts are stored as one object, so a change is patched into the existing ones;
  // sending the changed amount alone would leave out the other categories.
  const store = (changes: Partial<RentalExcess>) =>
    setRentalSettings({ excess: patchFields(excess, changes) })
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.mietfahrzeugExcessHint}</p>
      <Fields columns={4}>
        {rentalExcessCategories(t).map(({ key, label }) => (
          <NumberField
            key={key}
            label={label}
            placeholder="0"
            unit={currency}
            min={0}
            decimals={2}
            value={excess[key]}
            onChange={(amount) => store({ [key]: amount })}
          />
        ))}
      </Fields>
    </div>
  )
}

/**
 * Cover counts as included when its entry is exactly true, so a missing entry shows as unticked.
 * Unticking stores false and does not remove the entry. The existing entries are spread first so
 * that the other ticks are kept.
 */
export function RentalIncludedCard() {
  const { t } = useI18n()
  const { included = {} } = useRentalSettings()
  return (
    <div className="space-y-2">
      <p className="text-ink-soft text-sm">{t.mietfahrzeugIncludedHint}</p>
      <Fields isLong className="gap-y-0">
        {rentalInsuranceOptions(t).map(({ key, label }) => (
          <Checkbox
            key={key}
            label={label}
            checked={included[key] === true}
            onChange={(isOn) => setRentalSettings({ included: { ...included, [key]: isOn } })}
          />
        ))}
      </Fields>
    </div>
  )
}

/**
 * Title and terms are separate fields, so a workshop can replace one and keep the usual text for
 * the other. These fields are not wrapped in OwnTexts as the invoice and mail texts are, so the
 * card asks for isEditable itself. The language hint appears just when the workshop has terms of
 * its own and the mail language is not editable.
 */
export function RentalTermsCard() {
  const { t } = useI18n()
  const { terms, termsTitle } = useRentalSettings()
  const { isEditable } = useMailLanguage()
  return (
    <div className="space-y-4">
      <p className="text-ink-soft text-sm">{t.mietfahrzeugTermsHint}</p>
      {terms && !isEditable && <p className="text-ink-soft text-sm">{t.docLangTermsHint}</p>}
      <UsualText
        label={t.mietfahrzeugTermsHeadingLabel}
        own={termsTitle}
        usual={t.rentalTermsHeading}
        onStore={(text) => setRentalSettings({ termsTitle: text })}
      />
      <UsualText
        rows={8}
        label={t.mietfahrzeugTermsTitle}
        placeholder={t.mietfahrzeugTermsPlaceholder}
        own={terms}
        usual={t.rentalTermsDefault}
        onStore={(text) => setRentalSettings({ terms: text })}
      />
    </div>
  )
}

/**
 * Both fields sit inside OwnTexts, together with the hint on placeholders. Each handler writes its
 * own key, so an intro can be replaced while the closing keeps the usual wording.
 */
export function RentalInvoiceTextsCard() {
  const { t } = useI18n()
  const { invoiceIntro, invoiceClosing } = useRentalSettings()
  return (
    <OwnTexts>
      <p className="text-ink-soft text-sm">{t.mietfahrzeugInvoiceTextHint}</p>
      <UsualText
        rows={3}
        label={t.mietfahrzeugInvoiceIntroLabel}
        own={invoiceIntro}
        usual={t.rentalInvoiceIntroDefault}
        onStore={(text) => setRentalSettings({ invoiceIntro: text })}
      />
      <UsualText
        rows={2}
        label={t.mietfahrzeugInvoiceClosingLabel}
        own={invoiceClosing}
        usual={t.rentalInvoiceClosingDefault}
        onStore={(text) => setRentalSettings({ invoiceClosing: text })}
      />
      <p className="text-ink-soft text-xs">{t.mietfahrzeugInvoicePlaceholderHint}</p>
    </OwnTexts>
  )
}

/**
 * Works like the invoice texts, with subject and body stored under separate keys. The usual
 * wording comes from the translations on each render and is not copied into the settings unless
 * UsualText reports it through onStore.
 */
export function RentalMailCard() {
  const { t } = useI18n()
  const { emailSubject, emailBody } = useRentalSettings()
  return (
    <OwnTexts>
      <p className="text-ink-soft text-sm">{t.mietfahrzeugEmailTextHint}</p>
      <UsualText
        label={t.mietfahrzeugEmailSubjectLabel}
        own={emailSubject}
        usual={t.rentalEmailSubject}
        onStore={(text) => setRentalSettings({ emailSubject: text })}
      />
      <UsualText
        rows={6}
        label={t.mietfahrzeugEmailBodyLabel}
        own={emailBody}
        usual={t.rentalEmailBody}
        onStore={(text) => setRentalSettings({ emailBody: text })}
      />
      <p className="text-ink-soft text-xs">
        {t.mietfahrzeugEmailPlaceholderHint} · {t.mietfahrzeugEmailSignoffWarning}
      </p>
    </OwnTexts>
  )
}
