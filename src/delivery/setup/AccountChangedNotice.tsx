/*
 * Warns in the password dialog that the mail login is no longer the former one, or that the same
 * login is still unchecked. Without a former login it shows `otherwise`, or nothing.
 */
import { formerMailLogin } from '../../host/mail/mailPasswords'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

const describeLogin = (host = '', user = '') => `${user} (${host})`

/** Nobody types a password for a server that a stranger has entered in the work folder. */
export function AccountChangedNotice({ otherwise }: { otherwise?: string }) {
  const { t } = useI18n()
  const { smtpHost, smtpUser } = useSettings()
  const former = useSettings(formerMailLogin)
  if (!former) return otherwise ? <p>{otherwise}</p> : null
  const [old, next] = [
    describeLogin(former.host, former.user),
    describeLogin(smtpHost?.trim(), smtpUser?.trim()),
  ]
  // Just `next` is lowered, so the two can match only when `former` is in lower case already.
  const isSame = old === next.toLowerCase()
  const text = isSame ? t.smtpUncheckedElsewhere : t.smtpChangedElsewhere
  return <Notice tone="warning">{fillPlaceholders(text, { old, new: next })}</Notice>
}
