/*
 * Shows how many photos have arrived and how long the session still runs, with hints below that
 * the user can dismiss for good. A clock renders the component anew every second, which moves both
 * the countdown and the diagnosis of a silent phone. The diagnosis takes the place of the general
 * network hint, so the two never stand together. Dismissed hints are kept in the settings, which
 * this component reads again through `useSettings`.
 */
import { X } from 'lucide-react'
import { type ReactNode, useEffect, useState } from 'react'
import type { CompanionSession } from '../../host/companion/companion'
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { storeSettings, useSettings } from '../../storage/stores/settings'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { diagnosePhone, formatRemaining } from './diagnosePhone'
import { PhoneTroubleNotice } from './PhoneTroubleNotice'
import type { PhoneSessionState } from './usePhoneSession'

type Props = { phone: PhoneSessionState; session: CompanionSession }

/** What has arrived, and help where nothing does. */
export function PhoneProgress({ phone, session }: Props) {
  const { t } = useI18n()
  const now = useClock()
  // One photo received proves that the connection works, so from then on no trouble is looked for.
  const trouble = phone.count > 0 ? null : diagnosePhone(phone.contact, now)
  // Holds the full settings; a hint shows as long as its field is not truthy.
  const hidden = useSettings()
  const steps = [t.photoCompanionStep1, t.photoCompanionStep2, t.photoCompanionStep3]
  return (
    <div className="grid gap-3">
      <dl className="grid grid-cols-2 gap-3">
        <Tile label={t.photoCompanionReceived}>
          <span role="status">
            {phone.count} / {session.maxPhotos}
          </span>
        </Tile>
        <Tile label={t.photoCompanionExpiresIn}>{formatRemaining(session.expiresAt - now)}</Tile>
      </dl>
      {trouble && <PhoneTroubleNotice trouble={trouble} />}
      {!hidden.companionHideFirstTimeHint && (
        <Notice
          title={t.photoCompanionFirstTimeTitle}
          action={<Dismiss field="companionHideFirstTimeHint" />}
        >
          <ol className="my-1 list-decimal space-y-1 pl-4">
            {steps.map((step) => (
              <li key={step}>{step}</li>
            ))}
          </ol>
          {isAndroid() ? t.photoCompanionFirstTimeWhyAndroid : t.photoCompanionFirstTimeWhy}
        </Notice>
      )}
      {!trouble && !hidden.companionHideNetworkHint && (
        <Notice
          title={t.photoCompanionNetworkHintTitle}
          action={<Dismiss field="companionHideNetworkHint" />}
        >
          {isAndroid() ? t.photoCompanionNetworkHintAndroid : t.photoCompanionNetworkHint}
        </Notice>
      )}
    </div>
  )
}

/**
 * The time has to be state: a phone that sends nothing triggers no render, yet its silence must be
 * measured.
 */
function useClock() {
  const [now, setNow] = useState(() => Date.now())
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000)
    // Without this the interval would go on setting state after the dialog has closed.
    return () => clearInterval(timer)
  }, [])
  return now
}

const Tile = ({ label, children }: { label: string; children: ReactNode }) => (
  <div className="border-rule rounded-md border px-3 py-2">
    <dt className="text-ink-soft text-xs">{label}</dt>
    <dd className="text-xl font-semibold tabular-nums">{children}</dd>
  </div>
)

/**
 * Names of fields in the settings, so `Dismiss` can write no other.
 */
type Hint = 'companionHideFirstTimeHint' | 'companionHideNetworkHint'

/**
 * The update spreads the current settings and sets one field, so the other hint and all other
 * settings keep their values.
 */
function Dismiss({ field }: { field: Hint }) {
  const { t } = useI18n()
  return (
    <IconButton
      icon={X}
      label={t.dontShowAgain}
      onClick={() => storeSettings((now) => ({ ...now, [field]: true }))}
    />
  )
}
