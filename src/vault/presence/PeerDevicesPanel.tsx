/*
 * Shows this device and the others that use the work folder, with a button to read the list again.
 * One reading feeds both the rows and the remark below them, and it is undefined until the first
 * read is through. This device gets its row from the props and the build version, so it is there
 * before any reading.
 */
import { Monitor, RotateCw, Smartphone } from 'lucide-react'
import type { ReactNode } from 'react'
import { useState } from 'react'
import { isAndroid } from '../../host/detect'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { IconButton } from '../../ui/IconButton'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import { APP_BUILD_VERSION } from '../../utils/version'
import { devicePlaceholderName, isOlderVersion, peerStateChip, platformLabel } from './peerTexts'
import type { PeerPresence } from './presenceBeacon'
import { type PeerPresenceReading, readPeerPresence } from './readPeerPresence'

/** Who else uses the work folder, and whether he is still heard of. */
export function PeerDevicesPanel({ ownName }: { ownName: string }) {
  const { t } = useI18n()
  const [reading, setReading] = useRead(readPeerPresence)
  // Apart from the reading itself, so the former list stays on screen while a new one is fetched.
  const [isReading, setIsReading] = useState(false)
  // Whatever isn't Android counts as the desktop application here.
  const ownPlatform = isAndroid() ? 'android' : 'electron'

  async function refresh() {
    setIsReading(true)
    setReading(await readPeerPresence())
    setIsReading(false)
  }

  return (
    <section className="space-y-2">
      <header className="flex items-center justify-between gap-3">
        <h3 className="font-semibold">{t.peerPresenceTitle}</h3>
        <IconButton
          icon={RotateCw}
          label={t.peerPresenceRefresh}
          busy={isReading || !reading}
          disabled={isReading || !reading}
          onClick={refresh}
        />
      </header>
      <ul className="divide-rule border-rule divide-y border-y">
        <Device name={ownName} platform={ownPlatform} version={APP_BUILD_VERSION}>
          <Badge>{t.peerPresenceThisDevice}</Badge>
        </Device>
        {reading?.peers.map((peer) => (
          <Peer key={peer.deviceId} peer={peer} />
        ))}
      </ul>
      <Remark reading={reading} />
      <p className="text-ink-soft text-xs">{t.peerPresenceHint}</p>
    </section>
  )
}

function Remark({ reading }: { reading: PeerPresenceReading | undefined }) {
  const { t } = useI18n()
  // Nothing has been read yet. A refresh doesn't come by here, as the former reading is kept until
  // the new one replaces it.
  if (!reading) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2">
        <Spinner />
        {t.peerPresenceLoading}
      </p>
    )
  }
  const { status, isEmpty, peers, unreadable } = reading
  // The warning takes the place of the remarks below. A folder that is unreachable but also marked
  // empty doesn't get it and falls through to them.
  if (status === 'unreachable' && !isEmpty)
    return <Notice tone="warning">{t.peerPresenceUnreachable}</Notice>
  // Both remarks can stand together: with no peers and two unreadable entries, the first says that
  // there is nobody and the second counts the two.
  return (
    <>
      {peers.length === 0 && <p className="text-ink-soft">{t.peerPresenceNone}</p>}
      {unreadable > 0 && (
        <p className="text-ink-soft">
          {fillPlaceholders(t.peerPresenceUnreadable, { n: unreadable })}
        </p>
      )}
    </>
  )
}

function Peer({ peer }: { peer: PeerPresence }) {
  const { t } = useI18n()
  const { deviceId, deviceName, platform, appVersion } = peer
  // The state of the peer becomes a colour and a word for the badge. An empty device name is
  // replaced below by one made from its id.
  const { tone, label } = peerStateChip(peer, t)
  return (
    <Device
      name={deviceName || devicePlaceholderName(deviceId, t)}
      platform={platform}
      version={appVersion}
      warning={isOlderVersion(appVersion, APP_BUILD_VERSION) && t.peerPresenceOlderVersion}
    >
      <Badge tone={tone}>{label}</Badge>
    </Device>
  )
}

type DeviceProps = {
  name: string
  platform: string
  version: string
  /**
   * False comes from the `&&` in Peer when the version isn't older, and then no line is drawn.
   */
  warning?: string | false
  children: ReactNode
}

function Device({ name, platform, version, warning, children }: DeviceProps) {
  const { t } = useI18n()
  // Any platform other than 'android' gets the monitor, also one this version doesn't know.
  const Icon = platform === 'android' ? Smartphone : Monitor
  // An empty version stays an empty text and is filtered out below, so the platform stands alone
  // without a dot after it.
  const facts = [platformLabel(platform, t), version && `v${version}`]
  return (
    <li className="flex flex-wrap items-start gap-x-3 gap-y-1 py-2">
      <Icon aria-hidden className="text-ink-soft mt-0.5 size-4 shrink-0" />
      <span className="min-w-0 flex-1 basis-28">
        <span className="block font-medium wrap-anywhere">{name}</span>
        <span className="text-ink-soft block text-xs">{facts.filter(Boolean).join(' · ')}</span>
        {warning && <span className="block text-xs text-amber-800">{warning}</span>}
      </span>
      {children}
    </li>
  )
}
