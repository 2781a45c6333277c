import { useLayoutEffect, useRef, useState } from 'react'
import type { AppSettings } from '../../records/types/settings'
import { useWorkFolder } from '../../vault/useWorkFolder'
import { openSettings, type SettingsPlace, settingsTarget } from '../openSettings'
import type { SettingsCard, SettingsTab } from '../settingsCard'
import { recallTab, rememberTab, TAB_NAMES } from './settingsTabs'

/** The tabs that have something to set in this region and on this host, and the open one of them. */
export function useSettingsTabs(cards: readonly SettingsCard[], settings: AppSettings) {
  const place = settingsTarget.use()
  const [recalled] = useState(recallTab)
  // Some cards come with a work folder, also when it is chosen in this dialog.
  useWorkFolder(({ path }) => path)
  const shown = cards.filter(({ isShown }) => isShown?.(settings) ?? true)
  const tabs = TAB_NAMES.map((name) => ({
    name,
    cards: shown.filter((card) => card.tab === name),
  })).filter(({ cards }) => cards.length > 0)
  const tab = tabs.find(({ name }) => name === (place?.tab ?? recalled))?.name ?? 'betrieb'
  const section = place?.section

  const pane = useRef<HTMLDivElement>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab begins at its top
  useLayoutEffect(() => {
    if (!section) pane.current?.scrollTo(0, 0)
  }, [tab, section])

  function open(next: SettingsTab, { section, label }: SettingsPlace = {}) {
    rememberTab(next)
    openSettings(next, section, label)
  }
  return { tabs, tab, place, pane, open }
}
