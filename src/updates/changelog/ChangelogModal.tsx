/*
 * Shows the changelog in a dialog, in one of two forms chosen by the version in changelogTarget.
 * With a version it puts all lines that are new since then into a single list under one badge;
 * without one it goes through the latest entries by date. Both forms get their lines from
 * readChangelog, already split into category, label and text, and render them through the same
 * list helper. Closing goes through changelogTarget, so the component keeps no state of its own.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { Badge, type Tone } from '../../ui/Badge'
import { Dialog } from '../../ui/Dialog'
import { CHANGELOG } from './changelog'
import { changelogTarget } from './changelogTarget'
import {
  type ChangelogCategory,
  type ChangelogDisplayItem,
  changelogEntryItems,
  whatsNewItems,
} from './readChangelog'

/**
 * Limits the history by date, not the list of what is new, which is shown in full however many
 * entries it spans.
 */
const CHANGELOG_VISIBLE_ENTRIES = 10

/**
 * The languages that have category labels here, which may be fewer than the locales of the
 * program.
 */
type DisplayLanguage = 'de' | 'en' | 'fr' | 'it'

const CHANGELOG_CATEGORY_LABELS: Record<DisplayLanguage, Record<ChangelogCategory, string>> = {
  de: { new: 'Neu', improved: 'Verbessert', fix: 'Fix' },
  en: { new: 'New', improved: 'Improved', fix: 'Fix' },
  fr: { new: 'Nouveau', improved: 'Amélioré', fix: 'Correction' },
  it: { new: 'Novità', improved: 'Migliorato', fix: 'Correzione' },
}

const CHANGELOG_CATEGORY_STYLES: Record<ChangelogCategory, Tone> = {
  new: 'green',
  improved: 'blue',
  fix: 'amber',
}

export function ChangelogModal() {
  const { t, locale } = useI18n()
  // A locale without labels is shown in English, both labels and items. Passing the raw locale on
  // would give German items instead, as readChangelog falls back to German.
  const language = locale in CHANGELOG_CATEGORY_LABELS ? (locale as DisplayLanguage) : 'en'
  const version = changelogTarget.get()?.whatsNewVersion
  // The text serves as React key, so it has to be unique within one list.
  const show = (items: ChangelogDisplayItem[]) => (
    <ul className="space-y-2">
      {items.map((item) => (
        <ChangelogItem key={item.text} item={item} language={language} />
      ))}
    </ul>
  )
  return (
    <Dialog
      size="md"
      closeOnBackdrop
      title={version ? t.changelogWhatsNewTitle : t.changelogTitle}
      onClose={() => changelogTarget.close()}
    >
      {version ? (
        <div className="space-y-3">
          <Badge>{version}</Badge>
          {show(whatsNewItems(version, language))}
        </div>
      ) : (
        <div className="divide-rule divide-y">
          {CHANGELOG.slice(0, CHANGELOG_VISIBLE_ENTRIES).map((entry) => (
            <section key={entry.id} className="space-y-2 py-4 first:pt-0 last:pb-0">
              <h3 className="flex items-center gap-2 font-semibold">
                {entry.date.split('-').reverse().join('.')}
                {entry.version && <Badge>{entry.version}</Badge>}
              </h3>
              {show(changelogEntryItems(entry, language))}
            </section>
          ))}
        </div>
      )}
    </Dialog>
  )
}

type ItemProps = { item: ChangelogDisplayItem; language: DisplayLanguage }

/**
 * The word found in the translated line wins over the table, so a French line that begins with
 * "Correctif :" keeps "Correctif" although the table says "Correction". A line without a category
 * gets a dash, which keeps the texts aligned.
 */
function ChangelogItem({ item: { category, label, text }, language }: ItemProps) {
  return (
    <li className="flex gap-2">
      <span className="w-20 shrink-0">
        {category ? (
          <Badge tone={CHANGELOG_CATEGORY_STYLES[category]}>
            {label ?? CHANGELOG_CATEGORY_LABELS[language][category]}
          </Badge>
        ) : (
          '–'
        )}
      </span>
      <span className="min-w-0">{text}</span>
    </li>
  )
}
