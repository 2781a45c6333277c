/*
 * Shows which records were taken over from other devices and lets the user undo one or all of
 * them. The dialog is there as long as peerUpdateInfo holds something. Each entry is drawn with
 * its changes written out as lines, and both ways to undo go through one function that keeps the
 * dialog busy until undoPeerUpdates has ended.
 */
import { useState } from 'react'
import { getCurrencyFormat } from '../../engine/currencies'
import { getStatusLabel } from '../../engine/documentTypes'
import { formatMoney } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey, TextTable } from '../../locales/types'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { ScannedKind } from '../scan/scanResult'
import type { PeerUpdateEntry } from './peerUpdateInfo'
import { peerUpdateInfo } from './peerUpdateTarget'
import { undoPeerUpdates } from './undoPeerUpdates'

/**
 * The mapped type demands a label for each scanned kind, so a new kind does not compile until it
 * has one.
 */
const KINDS: { readonly [Kind in ScannedKind]: TextKey } = {
  estimate: 'peerUpdateKindEstimate',
  invoice: 'peerUpdateKindInvoice',
  receipt: 'peerUpdateKindReceipt',
  rental: 'mietvertrag',
}

/** A first reading brings thousands; nobody looks through them here. */
const MOST_SHOWN = 200

export function PeerUpdateInfoDialog() {
  const { t } = useI18n()
  const info = peerUpdateInfo.use()
  const [isUndoing, setUndoing] = useState(false)
  // Stands after the hooks, which React must meet in the same order on each render.
  if (!info) return null
  const { entries } = info
  // Undoing all covers more than is on screen: of 250 entries the list draws 200, but the footer
  // hands over all 250.
  async function undo(undone: readonly PeerUpdateEntry[]) {
    setUndoing(true)
    await undoPeerUpdates(undone)
    setUndoing(false)
  }
  // A count of 0 or a false value gets no item in the list. For customers there is no number, just
  // a tick.
  const counts = [
    [t.peerUpdateEstimatesLabel, info.estimatesUpdated],
    [t.peerUpdateInvoicesLabel, info.invoicesUpdated],
    [t.peerUpdateAuditLabel, info.auditEventsImported],
    [t.peerUpdateCustomersLabel, info.customersReplaced && '✓'],
  ] as const
  return (
    <Dialog
      title={t.peerUpdateInfoTitle}
      busy={isUndoing}
      closeOnBackdrop
      onClose={peerUpdateInfo.close}
      footer={
        <>
          <Button onClick={() => undo(entries)}>{t.vaultScanUndoAll}</Button>
          {/* Enter must take nothing back. */}
          <Button autoFocus variant="primary" onClick={peerUpdateInfo.close}>
            {t.schliessen}
          </Button>
        </>
      }
    >
      <p className="text-ink-soft">{t.peerUpdateInfoSubtitle}</p>
      <ul className="text-ink-soft my-3 flex flex-wrap gap-x-4 gap-y-1 text-xs">
        {counts.map(([label, count]) =>
          count ? (
            <li key={label}>
              {label}: <span className="text-ink font-medium tabular-nums">{count}</span>
            </li>
          ) : null,
        )}
      </ul>
      <ul className="divide-rule border-rule divide-y border-t">
        {entries.slice(0, MOST_SHOWN).map((entry) => (
          <Entry
            key={`${entry.snapshot.kind} ${entry.snapshot.id}`}
            entry={entry}
            onUndo={() => undo([entry])}
          />
        ))}
      </ul>
    </Dialog>
  )
}

function Entry({ entry, onUndo }: { entry: PeerUpdateEntry; onUndo: () => void }) {
  const { t } = useI18n()
  const { snapshot, label, device, diff } = entry
  // Without a diff the entry shows just its head line.
  const lines = diff ? writeDiff(diff, t) : []
  return (
    <li className="flex items-start gap-3 py-2">
      <div className="min-w-0 flex-1">
        <p className="flex flex-wrap items-center gap-2">
          <Badge>{t[KINDS[snapshot.kind]]}</Badge>
          <span className="font-medium">{label}</span>
          {snapshot.wasConflict && (
            <Badge tone="amber" title={t.peerUpdateConflictBadgeHint}>
              {t.peerUpdateConflictBadge}
            </Badge>
          )}
          <span className="text-ink-soft text-xs">{device}</span>
        </p>
        {lines.map((line) => (
          <p key={line} className="text-ink-soft mt-0.5 text-xs">
            {line}
          </p>
        ))}
      </div>
      {snapshot.previous ? (
        <Button size="sm" onClick={onUndo}>
          {t.vaultScanUndo}
        </Button>
      ) : (
        <span className="text-ink-soft text-xs">{t.peerUpdateNewRecord}</span>
      )}
    </li>
  )
}

function writeDelta(text: string, delta: number) {
  // The sign is filled in apart from the number, so a delta of −3 gives «−» and 3, not two signs.
  // For 0 the text is empty, and writeDiff filters it out.
  const sign = delta > 0 ? '+' : '−'
  return delta === 0 ? '' : fillPlaceholders(text, { sign, n: Math.abs(delta) })
}

function writeDiff(diff: NonNullable<PeerUpdateEntry['diff']>, t: TextTable) {
  const { statusFromTo, amountFromTo, currency } = diff
  const change = (label: string, [before, now]: readonly [string, string]) =>
    `${label}: ${before} → ${now}`
  // The cast is needed because map forgets that a pair has two items. An absent pair stays
  // undefined and yields no line.
  const status = statusFromTo?.map((one) => getStatusLabel(one, t)) as [string, string] | undefined
  const amount = amountFromTo?.map((one) => formatMoney(one, getCurrencyFormat(currency))) as
    | [string, string]
    | undefined
  // Status and amount get lines of their own, so their labels are taken out of the buckets. Where
  // one has no pair, its place here is undefined and the bucket keeps the label.
  const told = [status && t.conflictFieldStatus, amount && t.conflictFieldAmount]
  const others = [
    writeDelta(t.peerUpdatePhotoDelta, diff.photoDelta),
    writeDelta(t.peerUpdateDocDelta, diff.docDelta),
    ...diff.buckets.filter((label) => !told.includes(label)),
  ].filter(Boolean)
  // Gives at most three lines: status, amount and the rest. With a photo delta of 2, a document
  // delta of 0 and one bucket left, the rest is two parts joined by a comma. The dots for further
  // buckets hang on that line and are not written without it.
  return [
    ...(status ? [change(t.conflictFieldStatus, status)] : []),
    ...(amount ? [change(t.conflictFieldAmount, amount)] : []),
    ...(others.length > 0 ? [others.join(', ') + (diff.bucketsOverflow ? ' …' : '')] : []),
  ]
}
