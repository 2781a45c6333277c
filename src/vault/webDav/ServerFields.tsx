/*
 * Draws the fields for the address, user name, password and certificate choice of a WebDAV server.
 * It holds no state: an edit goes to the caller as a whole new server object, and the fields show
 * what comes back in `server`. Text is passed on as typed, so trimming and completing the address
 * are left to the caller.
 */
import type { WebDavServer } from '../../host/workFolder/webDav/webDavPlugin'
import { useI18n } from '../../locales/LocaleProvider'
import { Checkbox } from '../../ui/Checkbox'
import { SecretField } from '../../ui/SecretField'
import { TextField } from '../../ui/TextField'
import { isPlainAddress } from './joinWebDavUrl'

type Props = { server: WebDavServer; onChange: (server: WebDavServer) => void }

/** Taken as it is typed: the keyboard of a phone would begin it with a capital. */
const LITERAL = { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false } as const

export function ServerFields({ server, onChange }: Props) {
  const { t } = useI18n()
  // Lays one changed field over the server of this render; the other three keep their values, and
  // the caller's object isn't mutated.
  const set = (change: Partial<WebDavServer>) => onChange({ ...server, ...change })
  return (
    <div className="space-y-4">
      <TextField
        {...LITERAL}
        required
        inputMode="url"
        className="[&_input]:font-mono"
        label={t.cloudSyncBaseUrlLabel}
        placeholder={t.cloudSyncBaseUrlPlaceholder}
        warning={isPlainAddress(server.baseUrl) && t.cloudSyncPlainWarning}
        value={server.baseUrl}
        onChange={(baseUrl) => set({ baseUrl })}
      />
      <TextField
        {...LITERAL}
        required
        label={t.cloudSyncUsernameLabel}
        value={server.username}
        onChange={(username) => set({ username })}
      />
      <SecretField
        required
        label={t.cloudSyncPasswordLabel}
        value={server.password}
        onChange={(password) => set({ password })}
      />
      <Checkbox
        label={t.cloudSyncAllowSelfSigned}
        checked={server.allowSelfSigned}
        onChange={(allowSelfSigned) => set({ allowSelfSigned })}
      />
    </div>
  )
}
