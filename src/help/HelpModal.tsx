/*
 * Shows the help in a dialog with a search field, tabs for the sections and an accordion with the
 * articles of the section shown. The content is loaded by language; the query is reduced to known
 * words, these give the hits, and from the hits comes the one section on display. A section picked
 * by the reader wins as long as it is among the hits, otherwise the best hit is taken. If there is
 * nothing to show, the dialog tells apart a failed load, a search without result and content still
 * on its way.
 */
import { Megaphone, Search, SearchX } from 'lucide-react'
import { useEffect, useRef, useState } from 'react'
import type { UiLanguage } from '../engine/types'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { EmptyState } from '../ui/EmptyState'
import { Notice } from '../ui/Notice'
import { SideTabs } from '../ui/SideTabs'
import { Spinner } from '../ui/Spinner'
import { TextBox } from '../ui/TextBox'
import { changelogTarget } from '../updates/changelog/changelogTarget'
import { loadModule } from '../utils/loadModule'
import { chooseHit, findHelp, keepKnownWords } from './findHelp'
import { HelpSectionAccordion } from './HelpSectionAccordion'
import { fillLabels } from './HelpText'
import { forThisHost, type HelpSection } from './helpContent'
import { helpTarget } from './helpTarget'

const HELP_SECTION_KEY = 'xqb_help_section'

/** One file a language, loaded when it is read. */
const HELP_CONTENT_LOADERS: Record<UiLanguage, () => Promise<{ getHelpContent(): HelpSection[] }>> =
  {
    // Each path is a literal, so that the bundler can make a separate chunk of it; a path put
    // together from the language would hide from it which file is meant.
    de: () => import('./helpContent-de'),
    fr: () => import('./helpContent-fr'),
    it: () => import('./helpContent-it'),
    en: () => import('./helpContent-en'),
    nl: () => import('./helpContent-nl'),
    pt: () => import('./helpContent-pt'),
    es: () => import('./helpContent-es'),
  }

export function HelpModal() {
  const { t, locale } = useI18n()
  const { sections, hasFailed, load } = useHelpContent()
  // Runs once, when the dialog mounts. The section remembered in this browser tab comes first,
  // then the one in `helpTarget`, then the dashboard; `||` also passes over an empty string.
  const [chosen, setChosen] = useState(
    () => sessionStorage.getItem(HELP_SECTION_KEY) || helpTarget.get()?.section || 'dashboard',
  )
  const [query, setQuery] = useState('')
  // Among the hits of a search the best is shown, until somebody chooses another one.
  const [isChosen, setIsChosen] = useState(true)
  // The scrolling element belongs to `SideTabs`, which is given this ref; `choose` uses it to
  // scroll back to the top.
  const pane = useRef<HTMLDivElement>(null)
  // Until the content is there, an empty list stands in for it, so the search code needs no case
  // for loading.
  const words = keepKnownWords(sections ?? [], query, t)
  const hits = findHelp(sections ?? [], words, t)
  // Is `false` during a fresh search and `undefined` when the chosen section is not among the
  // hits. Either way the next line falls back to the best hit.
  const own = isChosen && hits.find(({ section }) => section.id === chosen)
  const shown = own || chooseHit(hits, words)

  function choose(id: string) {
    setChosen(id)
    setIsChosen(true)
    // Outlives the closing of the dialog, so the help opens again at this section until the
    // browser tab is closed.
    sessionStorage.setItem(HELP_SECTION_KEY, id)
    pane.current?.scrollTo({ top: 0 })
  }

  return (
    <Dialog
      flush
      size="lg"
      closeOnBackdrop
      title={t['help.title']}
      onClose={() => helpTarget.close()}
    >
      <div className="flex h-full flex-col sm:h-[calc(85dvh-3.25rem)]">
        <div className="flex gap-2 px-4 pt-1 pb-3">
          <TextBox
            icon={Search}
            aria-label={t['help.searchPlaceholder']}
            placeholder={t['help.searchPlaceholder']}
            value={query}
            onChange={(event) => {
              setQuery(event.target.value)
              // Typing gives up the choice, so the display follows the best hit; with `payments`
              // chosen, a search may show another section. `chosen` itself stays, and once the
              // field is empty or holds only blanks, `payments` is back. A click on a tab during a
              // search sets the choice again.
              setIsChosen(event.target.value.trim() === '')
            }}
            type="search"
            className="grow"
          />
          <Button
            variant="ghost"
            icon={Megaphone}
            title={t['help.newsTitle']}
            className="text-emerald-700"
            onClick={() => changelogTarget.open({})}
          >
            <span className="max-sm:sr-only">{t['help.news']}</span>
          </Button>
        </div>
        {shown ? (
          <SideTabs
            label={t['help.title']}
            value={shown.section.id}
            onChange={choose}
            pane={pane}
            items={hits.map(({ section: { id, title, icon } }) => ({
              value: id,
              label: fillLabels(title, t),
              icon,
            }))}
          >
            <article lang={locale === 'nl' ? 'en' : undefined} className="space-y-3">
              <h2 className="flex items-center gap-2 px-1 text-base font-semibold">
                <shown.section.icon aria-hidden className="size-4" />
                {fillLabels(shown.section.title, t)}
              </h2>
              <HelpSectionAccordion
                key={shown.section.id}
                section={shown.section}
                expandedIds={shown.articleIds}
              />
            </article>
          </SideTabs>
        ) : hasFailed ? (
          <Notice tone="error" className="mx-4" action={<Button onClick={load}>{t.retry}</Button>}>
            {t['help.loadingFailed']}
          </Notice>
        ) : sections ? (
          <EmptyState icon={SearchX} title={t['help.noResults']} />
        ) : (
          <Spinner />
        )}
      </div>
    </Dialog>
  )
}

/** The sections shown so far stay until those of another language have come. */
function useHelpContent() {
  const { locale } = useI18n()
  // Undefined means that nothing has been loaded yet, which the dialog shows as a spinner and not
  // as a search without result.
  const [sections, setSections] = useState<readonly HelpSection[]>()
  const [attempt, setAttempt] = useState(0)
  // Holds the number of the attempt that failed instead of a flag, so nothing has to be reset.
  // Attempt 0 fails and 0 equals 0: the error shows. A retry makes it attempt 1, and the error is
  // gone at once while the effect loads again.
  const [failedAttempt, setFailedAttempt] = useState<number>()
  useEffect(() => {
    // Belongs to this run of the effect. If the language changes while a file is loading, the
    // cleanup sets it to false, and the late answer can no longer replace the content of the new
    // language.
    let isCurrent = true
    loadModule(HELP_CONTENT_LOADERS[locale]).then(
      ({ getHelpContent }) => isCurrent && setSections(forThisHost(getHelpContent())),
      (error) => {
        // Logged even when the result is no longer wanted; only the current run may show the
        // error.
        console.error('[help]', error)
        if (isCurrent) setFailedAttempt(attempt)
      },
    )
    return () => {
      isCurrent = false
    }
  }, [locale, attempt])
  return {
    sections,
    hasFailed: failedAttempt === attempt,
    load: () => setAttempt((count) => count + 1),
  }
}
