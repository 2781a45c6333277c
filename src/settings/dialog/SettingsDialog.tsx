import { Save } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { SYNCED_SETTINGS_KEYS } from '../../records/types/syncedSettings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { LazyModalBoundary } from '../../ui/LazyModalBoundary'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { SideTabs } from '../../ui/SideTabs'
import { showToast } from '../../ui/toasts'
import { focusUnreadable, settleFields } from '../../ui/unreadable'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { settingsTarget } from '../openSettings'
import type { SettingsCard } from '../settingsCard'
import { CardView } from './CardView'
import { SettingsSearch } from './SettingsSearch'
import { onSettingsKey } from './settingsKeys'
import { SETTINGS_TABS } from './settingsTabs'
import { readSettingsMoment, takeBackTyping } from './takeBackTyping'
import { findUnsavedFields, saveSettings } from './unsavedSettings'
import { useSettingsTabs } from './useSettingsTabs'

type Props = { cards: readonly SettingsCard[] }

/** Every change counts at once, so that it can be seen; once the dialog is left only if it was saved. */
export function SettingsDialog({ cards }: Props) {
  const { t } = useI18n()
  const settings = useSettings()
  const [opened] = useState(() => settingsTarget.get()?.opened ?? readSettingsMoment())
  const [query, setQuery] = useState('')
  const { tabs, tab, place, pane, open } = useSettingsTabs(cards, settings)
  // Whoever is led to a field types there, also while its card is on its way: not into the search.
  const [isLed] = useState(place?.section !== undefined)
  const unsaved = findUnsavedFields(settings)
  const shown = tabs.find(({ name }) => name === tab)?.cards ?? []

  const tellUnsaved = (count: number) =>
    count > 0 ? fillPlaceholders(t['settings.unsavedCount'], { n: count }) : undefined
  const countUnsaved = (cards: readonly SettingsCard[]) =>
    unsaved.filter((field) => isSetIn(cards, field)).length

  async function save() {
    if (isSetIn(shown, 'region')) editSettings((now) => ({ ...now, regionConfirmed: true }))
    const { prepareTypedNumbers } = await import('../documents/typedNumbers')
    const typed = await prepareTypedNumbers()
    const isWanted = !typed || (await askToShareNumbers(t, typed.beyond))
    if (!isWanted) return
    const hasNewVatRate = unsaved.includes('vatRate')
    if (!(await saveSettings())) throw new Error(t.errorSaving)
    await typed?.share()
    settingsTarget.close()
    showToast({ text: typed ? t.reportForceSetDone : t.saved, tone: 'success' })
    if (hasNewVatRate) await (await import('../finance/vatRate/jobsOfOtherRate')).offerNewVatRate()
  }

  function leave() {
    // Escape leaves the field that is being typed in no other way.
    settleFields()
    const bringBack = takeBackTyping(opened)
    settingsTarget.close()
    if (!bringBack) return
    showToast({
      text: t['settings.unsavedDropped'],
      action: {
        label: t.vaultScanUndo,
        onClick() {
          bringBack()
          // They count again, so they are to be seen and saved, or taken back.
          settingsTarget.open({ tab, opened })
        },
      },
    })
  }

  return (
    <Dialog
      flush
      size="lg"
      title={t.settings}
      onClose={leave}
      onSubmit={save}
      footer={
        <>
          <p className="text-ink-soft mr-auto text-sm empty:hidden max-sm:w-full">
            {/* One number that is typed stands in several fields. */}
            {tellUnsaved(countUnsaved(cards) || Math.min(1, unsaved.length))}
          </p>
          <Button onClick={leave}>{t.cancel}</Button>
          <Button type="submit" variant="primary" icon={Save}>
            {t.save}
          </Button>
        </>
      }
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of the fields inside */}
      <div
        ref={isLed ? takeFocus : undefined}
        tabIndex={isLed ? -1 : undefined}
        onKeyDown={onSettingsKey}
        className="flex h-full flex-col outline-none sm:h-[min(44rem,calc(100dvh-12rem))]"
      >
        <SettingsSearch
          cards={tabs.flatMap(({ cards }) => cards)}
          query={query}
          onChange={(text) => {
            setQuery(text)
            // Else the field that was found before takes the cursor, and what is typed, as soon as nothing is found.
            if (place?.section) open(tab)
          }}
          onPick={({ card: { tab, section }, setting }) => {
            setQuery('')
            open(tab, { section, label: setting?.label })
          }}
        >
          <SideTabs
            label={t.settings}
            value={tab}
            onChange={(next) => {
              if (!focusUnreadable(pane.current ?? document)) open(next)
            }}
            pane={pane}
            items={tabs.map(({ name, cards }) => ({
              value: name,
              label: t[`settings.nav.${name}`],
              icon: SETTINGS_TABS[name],
              mark: tellUnsaved(countUnsaved(cards)),
            }))}
          >
            {/* The dialog stays while the cards of a tab are still being loaded. */}
            <LazyModalBoundary>
              {tab !== 'speicher' && isShared(shown) && <LazyPart part={sharedSettingsNotice} />}
              {shown.map((card) => (
                <CardView
                  key={card.section}
                  card={card}
                  isWanted={card.section === place?.section}
                  wantedLabel={place?.label && t[place.label]}
                />
              ))}
            </LazyModalBoundary>
          </SideTabs>
        </SettingsSearch>
      </div>
    </Dialog>
  )
}

const takeFocus = (content: HTMLElement | null) => content?.focus({ preventScroll: true })

/** Who only looks whether a field works would renumber the papers of all. */
const askToShareNumbers = (t: TextTable, beyond: readonly string[]) =>
  showConfirm({
    title: t.reportForceSetTitle,
    message:
      beyond.length > 0
        ? fillPlaceholders(t.reportForceSetBelowMaxBody, { max: beyond.join(', ') })
        : t.reportForceSetBody,
    confirmLabel: t.uebernehmen,
    variant: 'warning',
  })

const sharedSettingsNotice = lazyPart(
  async () => (await import('../storage/folder/OtherPrimaryNotice')).SharedSettingsNotice,
)

const isShared = (cards: readonly SettingsCard[]) =>
  SYNCED_SETTINGS_KEYS.some((field) => isSetIn(cards, field))

const isSetIn = (cards: readonly SettingsCard[], field: keyof AppSettings) =>
  cards.some(({ settings }) => settings.some((setting) => setting.field === field))
