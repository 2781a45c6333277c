import { detectProviderFromEmail } from '../../host/mail/mailProviders'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { SecretField } from '../../ui/SecretField'
import { TextField } from '../../ui/TextField'
import { type MailAccount, possibleHosts, withPort, withUser } from './mailAccount'

type Props = {
  account: MailAccount
  onChange: (account: MailAccount) => void
  /** Only for somebody with a server of his own, whose certificate nobody else vouches for. */
  offersInsecure: boolean
}

/** The address comes first: with most providers it tells all the rest. */
export function AccountFields({ account, onChange, offersInsecure }: Props) {
  const { t } = useI18n()
  const set = (change: Partial<MailAccount>) => onChange({ ...account, ...change })
  const provider = detectProviderFromEmail(account.smtpUser)
  return (
    <Fields>
      <TextField
        required
        inputMode="email"
        autoCapitalize="none"
        label={t.smtpUser}
        placeholder={t.smtpUserPlaceholder}
        value={account.smtpUser}
        onChange={(user) => onChange(withUser(account, user))}
      />
      <SecretField
        required
        label={t.smtpPass}
        placeholder={t.smtpPassPlaceholder}
        value={account.smtpPass}
        onChange={(smtpPass) => set({ smtpPass })}
      />
      {provider?.hint && (
        <Notice
          title={t.smtpProviderDetected.replace('{provider}', provider.label)}
          className="col-span-full"
        >
          {provider.hint}
        </Notice>
      )}
      <TextField
        autoCapitalize="none"
        spellCheck={false}
        label={t.smtpHost}
        placeholder={possibleHosts({ ...account, smtpHost: '' })[0] ?? 'smtp.example.com'}
        value={account.smtpHost}
        onChange={(smtpHost) => set({ smtpHost })}
      />
      <TextField
        inputMode="numeric"
        label={t.smtpPort}
        hint={t.smtpPortHint}
        value={account.smtpPort}
        onChange={(port) => onChange(withPort(account, port.replace(/\D/g, '')))}
      />
      <TextField
        inputMode="email"
        autoCapitalize="none"
        label={t.smtpFromLabel}
        hint={t.smtpFromHint}
        placeholder={account.smtpUser || t.smtpUserPlaceholder}
        value={account.smtpFrom}
        onChange={(smtpFrom) => set({ smtpFrom })}
      />
      <Checkbox
        className="mt-5"
        label={t.smtpSecure}
        hint={t.smtpSecureHint}
        checked={account.smtpSecure}
        onChange={(smtpSecure) => set({ smtpSecure })}
      />
      {offersInsecure && (
        <Checkbox
          className="col-span-full"
          label={t.smtpTlsInsecureLabel}
          hint={t.smtpTlsInsecureHint}
          checked={!account.smtpTlsRejectUnauthorized}
          onChange={(isInsecure) => set({ smtpTlsRejectUnauthorized: !isInsecure })}
        />
      )}
    </Fields>
  )
}
