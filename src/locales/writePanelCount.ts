import type { TextTable } from './types'

export const writePanelCount = (count: number, t: TextTable) =>
  count === 1 ? t.onePanel : t['flatRate.finish.panels'].replace('{count}', String(count))
