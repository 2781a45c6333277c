/*
 * Tells in words when and why breaks in the chain were accepted. The events are first put together
 * by groupResealEvents, then turned round and written as plain text by tellLine. Past the first
 * ten lines a button unfolds the rest.
 */
import { useState } from 'react'
import { formatDate, formatDateTime, getDateLocale } from '../../../engine/format'
import { useI18n } from '../../../locales/LocaleProvider'
import { translateGerman } from '../../../locales/translateGerman'
import type { TextTable } from '../../../locales/types'
import { Button } from '../../../ui/Button'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { groupResealEvents, type ResealEvent, type ResealLine } from './groupResealEvents'

const SHOWN_AT_FIRST = 10

const timeOf = (timestamp: string) =>
  new Date(timestamp).toLocaleTimeString(getDateLocale(), { hour: '2-digit', minute: '2-digit' })

/**
 * A cause that is not known here gives false, and tellLine then writes the time without a dash
 * behind it. The actor is named just for a reseal by hand.
 */
function tellCause({ cause, actorName }: ResealEvent, t: TextTable) {
  if (cause === 'backup_restore') return t.chainCauseBackupRestore
  if (cause === 'vault_sync') return t.chainCauseVaultSync
  return (
    cause === 'manual_reseal' && `${t.chainCauseManualReseal} · ${translateGerman(actorName, t)}`
  )
}

/**
 * A day of synchronisations becomes one sentence with its number and the span from the first to
 * the last time; another reseal gets its own time and its cause.
 */
function tellLine(line: ResealLine, t: TextTable) {
  if (line.kind === 'sync-day') {
    const { date, count, firstTs, lastTs } = line
    const timeRange = `${timeOf(firstTs)}–${timeOf(lastTs)}`
    return fillPlaceholders(t.chainResealSyncDay, { date: formatDate(date), count, timeRange })
  }
  const date = formatDateTime(line.reseal.timestamp)
  const resealed = fillPlaceholders(t.chainResealedAt, { date })
  return [resealed, tellCause(line.reseal, t)].filter(Boolean).join(' — ')
}

/** Why and when breaks were accepted, the newest first. */
export function ResealList({ events }: { events: readonly ResealEvent[] }) {
  const { t } = useI18n()
  const [isWhole, setWhole] = useState(false)
  if (events.length === 0) return null
  // The grouping returns a new array, oldest first, so it can be reversed in place without
  // touching the events of the caller.
  const lines = groupResealEvents(events)
    .reverse()
    .map((line) => tellLine(line, t))
  // Counted from all lines, also while they are unfolded: with 13 lines it stays 3, so the button
  // remains and can fold them again.
  const hidden = lines.length - SHOWN_AT_FIRST
  return (
    <section>
      <h3 className="font-semibold">{t.chainResealsHeading}</h3>
      <ul className="text-ink-soft mt-1 text-sm">
        {lines.slice(0, isWhole ? undefined : SHOWN_AT_FIRST).map((text, index) => (
          <li key={index}>{text}</li>
        ))}
      </ul>
      {hidden > 0 && (
        <Button size="sm" variant="ghost" className="-ml-2" onClick={() => setWhole(!isWhole)}>
          {isWhole
            ? t.chainResealsShowLess
            : fillPlaceholders(t.chainResealsShowMore, { count: hidden })}
        </Button>
      )}
    </section>
  )
}
