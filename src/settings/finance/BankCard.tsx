/*
 * Lets the business enter its bank account, with fields that depend on the region: account name,
 * BSB and account number for Australia, IBAN and SWIFT elsewhere. Where the region has a QR slip,
 * its switch follows, and the slip's own fields appear once that is on. The fields store each
 * change themselves through `SettingText` and `SettingSwitch`, so the warnings follow the typing
 * and hold nothing back.
 */
import {
  hasNonSwissIban,
  hasValidCheckDigits,
  isCreditorAddressIncomplete,
} from '../../documents/qrBill/account'
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import { getRegionCapabilities } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { SettingSwitch, SettingText } from '../fields/SettingFields'

/**
 * The Swiss QR-bill has room for 70 characters in the creditor's name.
 */
const LONGEST_CREDITOR_NAME = 70

export function BankCard() {
  const { t } = useI18n()
  // An empty region counts as Switzerland just like a missing one, hence `||`.
  const region = useSettings((settings) => settings.region || 'CH')
  return (
    <div className="space-y-4">
      <Fields isLong>
        <SettingText
          field="bankName"
          label={t.bankName}
          placeholder={getContactPlaceholders(region).bank}
          className="col-span-full"
        />
        {region === 'AU' ? <AustralianAccount /> : <EuropeanAccount region={region} />}
      </Fields>
      {getRegionCapabilities(region).hasQrSlip && <QrBill />}
    </div>
  )
}

function AustralianAccount() {
  const { t } = useI18n()
  return (
    <>
      <SettingText
        field="accountName"
        label={t.accountNameLabel}
        placeholder={t.accountNamePlaceholder}
        className="col-span-full"
      />
      <SettingText field="bsbNumber" label={t.bsbLabel} hint={t.bsbHint} placeholder="242-000" />
      <SettingText field="accountNumber" label={t.accountNumberLabel} placeholder="123456789" />
    </>
  )
}

/**
 * Serves each region other than AU; the region only picks the placeholders.
 */
function EuropeanAccount({ region }: { region: string }) {
  const { t } = useI18n()
  const { iban, swift } = getContactPlaceholders(region)
  return (
    <>
      <IbanField field="iban" label={t.iban} placeholder={iban} />
      <SettingText field="swift" label={t.swift} placeholder={swift} />
    </>
  )
}

type IbanProps = { field: 'iban' | 'qrIban'; label: string; placeholder?: string; hint?: string }

/** It stands on every invoice, so a mistyped one is said at once; it may be another kind of account. */
function IbanField({ field, ...props }: IbanProps) {
  const { t } = useI18n()
  const iban = useSettings((settings) => settings[field])
  // An empty field isn't mistyped, and blanks alone count as empty. The warning doesn't keep the
  // number from being stored.
  const isMistyped = Boolean(iban?.trim()) && !hasValidCheckDigits(iban ?? '')
  return <SettingText {...props} field={field} warning={isMistyped && t.ibanMistyped} />
}

function QrBill() {
  const { t } = useI18n()
  // Both checks below take the settings as a whole, so this part subscribes to all of them and
  // renders again when any of them changes.
  const settings = useSettings()
  return (
    <div className="space-y-3">
      <SettingSwitch
        field="qrSlipEnabled"
        label={t.qrSlipEnabledLabel}
        hint={t.qrSlipEnabledHint}
      />
      {settings.qrSlipEnabled && (
        <>
          {hasNonSwissIban(settings) && <Notice tone="warning">{t.qrSlipIbanNotChWarning}</Notice>}
          {isCreditorAddressIncomplete(settings) && (
            <Notice tone="warning">{t.qrSlipAddressIncompleteWarning}</Notice>
          )}
          <Fields isLong>
            <IbanField field="qrIban" label={t.qrIbanLabel} hint={t.qrIbanHint} />
            <SettingText
              field="qrCreditorName"
              label={t.qrCreditorNameLabel}
              hint={t.qrCreditorNameHint}
              maxLength={LONGEST_CREDITOR_NAME}
            />
          </Fields>
        </>
      )}
    </div>
  )
}
