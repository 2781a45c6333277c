/*
 * Draws the form for a mail account that the parent holds; nothing is kept here. Each edit builds
 * a whole new account and hands it to `onChange`. Most fields change themselves alone, but the
 * user and the port go through `withUser` and `withPort`, which may carry server and security
 * along. `ProviderHint` offers to fill in the servers of a provider it recognises.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { translateGerman } from '../../locales/translateGerman'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { SecretField } from '../../ui/SecretField'
import { TextField } from '../../ui/TextField'
import {
  type MailAccount,
  possibleHosts,
  providerOf,
  usesServerOf,
  withPort,
  withProvider,
  withUser,
} from './mailAccount'

type Props<Account extends MailAccount> = {
  account: Account
  onChange: (account: Account) => void
  /** For somebody with a server of his own, whose certificate nobody else vouches for. */
  offersInsecure: boolean
}

/** The address comes first: with most providers it tells all the rest. */
export function AccountFields<Account extends MailAccount>(props: Props<Account>) {
  const { account, onChange, offersInsecure } = props
  const { t } = useI18n()
  // Starts from the account as last drawn, so whatever changes together belongs in one call: a
  // second call before the next render would undo the first.
  const set = (change: Partial<MailAccount>) => onChange({ ...account, ...change })
  // The typed server is blanked out, so the suggestion follows the address alone: with the domain
  // garage.ch it is 'smtp.garage.ch'.
  const guess = possibleHosts({ ...account, smtpHost: '' })[0]
  // An account without port or security shows 465 and a ticked box, though neither is written to
  // it until the user edits. The port keeps digits alone: '58x7' becomes '587', which also turns
  // `smtpSecure` off. The last box is the reverse of its setting and is ticked for an explicit
  // false, not for a missing value.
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
      <ProviderHint {...props} />
      <TextField
        autoCapitalize="none"
        spellCheck={false}
        label={t.smtpHost}
        placeholder={guess ?? 'smtp.example.com'}
        value={account.smtpHost}
        onChange={(smtpHost) => set({ smtpHost })}
      />
      <TextField
        inputMode="numeric"
        label={t.smtpPort}
        hint={t.smtpPortHint}
        value={account.smtpPort ?? '465'}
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
        checked={account.smtpSecure ?? true}
        onChange={(smtpSecure) => set({ smtpSecure })}
      />
      {offersInsecure && (
        <Checkbox
          className="col-span-full"
          label={t.smtpTlsInsecureLabel}
          hint={t.smtpTlsInsecureHint}
          checked={account.smtpTlsRejectUnauthorized === false}
          onChange={(isInsecure) => set({ smtpTlsRejectUnauthorized: !isInsecure })}
        />
      )}
    </Fields>
  )
}

/**
 * While the servers aren't filled in, it names the provider and offers a button to do so. After
 * that just the provider's own hint is left, and without a hint nothing is shown.
 */
function ProviderHint<Account extends MailAccount>({ account, onChange }: Props<Account>) {
  const { t } = useI18n()
  const provider = providerOf(account)
  // Goes by SMTP host and port: the right host with port 465 where the provider has 587 counts as
  // not set up, and the button comes back.
  const isSetUp = provider && usesServerOf(account, provider)
  if (!provider || (isSetUp && !provider.hint)) return null
  return (
    <Notice
      className="col-span-full"
      title={t.smtpProviderDetected.replace('{provider}', provider.label)}
      action={
        !isSetUp && (
          <Button
            size="sm"
            title={t.smtpProviderAutoSetupTooltip}
            onClick={() => onChange(withProvider(account, provider))}
          >
            {t.smtpProviderAutoSetup}
          </Button>
        )
      }
    >
      {provider.hint && translateGerman(provider.hint, t)}
    </Notice>
  )
}
