import { getStatusLabel } from '../../engine/documentTypes'
import { tellMarked } from '../../locales/markedTexts'
import { translateGerman } from '../../locales/translateGerman'
import type { TextTable } from '../../locales/types'
import type { AuditEvent } from '../../records/types/audit'

type Told = Pick<AuditEvent, 'eventName' | 'summary' | 'told' | 'metadata'>

/** In the language of the screen. A change of status is stored in the words of the data. */
export function writeSummary({ eventName, summary, told, metadata = {} }: Told, t: TextTable) {
  if (eventName === 'note.added') return summary
  const text = (told && tellMarked(told, t)) || translateGerman(summary, t)
  const { from, to } = metadata
  if (eventName !== 'status.changed' || typeof from !== 'string' || typeof to !== 'string')
    return text
  const write = (status: string) => getStatusLabel(status, t)
  return text.replace(`${from} → ${to}`, () => `${write(from)} → ${write(to)}`)
}
