/*
 * Turns a diagnosed connection trouble into a notice with a title, an explanation and steps to
 * try. The wording for two of the troubles depends on whether the app runs on Android, where other
 * remedies apply.
 */
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { Notice } from '../../ui/Notice'
import type { PhoneTrouble } from './diagnosePhone'

/** Why no phone gets through, and what to tap. */
export function PhoneTroubleNotice({ trouble }: { trouble: PhoneTrouble }) {
  const { t } = useI18n()
  const isTablet = isAndroid()
  // The table is built in full and then indexed by `trouble`. Every kind of `PhoneTrouble` needs
  // an entry here, or there would be nothing to destructure.
  const { title, text, steps } = {
    'no-traffic': {
      title: t.photoCompanionStuckNoTrafficTitle,
      text: isTablet ? t.photoCompanionStuckNoTrafficAndroid : t.photoCompanionStuckNoTraffic,
      steps: isTablet
        ? [t.photoCompanionFixSameNetwork, t.photoCompanionFixHotspotAndroid]
        : [t.photoCompanionFixFirewall, t.photoCompanionFixHotspot],
    },
    'tls-stalled': {
      title: t.photoCompanionStuckTlsStalledTitle,
      text: t.photoCompanionStuckTlsStalled,
      steps: [],
    },
    'tls-rejected': {
      title: t.photoCompanionStuckTlsRejectedTitle,
      text: isTablet ? t.photoCompanionStuckTlsRejectedAndroid : t.photoCompanionStuckTlsRejected,
      steps: [
        t.photoCompanionFixHttpsOnly,
        t.photoCompanionFixLockdown,
        t.photoCompanionFixPrivateRelay,
      ],
    },
  }[trouble]
  // A stalled handshake is only a warning and has no steps, so its list stays empty.
  return (
    <Notice tone={trouble === 'tls-stalled' ? 'warning' : 'error'} title={title}>
      <p>{text}</p>
      <ol className="mt-1 list-decimal space-y-1 pl-4">
        {steps.map((step) => (
          <li key={step}>{step}</li>
        ))}
      </ol>
    </Notice>
  )
}
