/*
 * Draws the address chosen in the phone session as a QR code and repeats it as selectable text. If
 * the session offers several addresses, a chip for each shows its host name, and a tap hands the
 * address to `phone.chooseUrl`; code and text follow once `phone.url` has changed. The addresses
 * must be distinct, as they serve as keys, and absolute, as `new URL` throws on others.
 */
import type { CompanionSession } from '../../host/companion/companion'
import { useI18n } from '../../locales/LocaleProvider'
import { ToggleChip } from '../../ui/ToggleChip'
import { drawQr } from '../../utils/drawQr'
import type { PhoneSessionState } from './usePhoneSession'

type Props = { phone: PhoneSessionState; session: CompanionSession }

/** What the phone scans, and the same to type. */
export function PhoneCode({ phone, session }: Props) {
  const { t } = useI18n()
  // `size` also sets the `viewBox`, so path and drawing area share one unit and CSS can scale the
  // code freely.
  const { size, path } = drawQr(phone.url, 3)
  return (
    <div className="grid gap-2">
      <svg
        role="img"
        aria-label={t.photoCompanionSubtitle}
        viewBox={`0 0 ${size} ${size}`}
        shapeRendering="crispEdges"
        className="border-rule mx-auto w-full max-w-88 rounded-md border bg-white"
      >
        <path d={path} />
      </svg>
      <p className="font-mono wrap-anywhere select-all">{phone.url}</p>
      <p className="text-ink-soft text-xs">{t.photoCompanionManualUrlHint}</p>
      {session.urls.length > 1 && (
        <div className="flex flex-wrap items-center gap-1.5">
          <span className="text-ink-soft text-xs">{t.photoCompanionPickNetwork}</span>
          {session.urls.map((url) => (
            <ToggleChip
              key={url}
              tone="accent"
              pressed={url === phone.url}
              onChange={() => phone.chooseUrl(url)}
            >
              {new URL(url).hostname}
            </ToggleChip>
          ))}
        </div>
      )}
    </div>
  )
}
