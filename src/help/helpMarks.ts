import type { LucideIcon } from 'lucide-react'
import type { TextKey } from '../locales/types'
import type { Tone } from '../ui/Badge'
import { HELP_ICONS } from './helpIcons'

type Look = { tone: Tone; icon?: LucideIcon } & ({ label: TextKey } | { text: string })

/** The marks of a row in the lists, drawn as they stand there. */
export const HELP_MARKS = {
  version: { tone: 'slate', text: 'v2' },
  versionSent: { tone: 'amber', icon: HELP_ICONS.warning, text: 'v3' },
} satisfies { [name: string]: Look }

export type HelpMark = keyof typeof HELP_MARKS
