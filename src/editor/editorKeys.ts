/*
 * Pairs the editor's keys with their meanings in the current language, in the order the help
 * receives them.
 */
import type { TextTable } from '../locales/types'
import type { KeyMeaning } from '../ui/KeysHelp'

export const listEditorKeys = (t: TextTable): readonly KeyMeaning[] => [
  [['Enter'], t.keysNextRow],
  [['←', '↑', '↓', '→'], t.keysMove],
  [['Tab'], t.keysNextField],
  [[t.keySpace], t.keysSwitch],
  [['Esc'], t.keysTakeBack],
  [['Ctrl', 'S'], t.save],
]
