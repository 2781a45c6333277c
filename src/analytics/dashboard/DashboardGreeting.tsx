import { languageToLocale } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'

export function DashboardGreeting({ now }: { now: Date }) {
  const { t } = useI18n()
  const { firstName, language } = useSettings()
  const greeting = t[getGreetingKey(now.getHours())]
  return (
    <header className="flex flex-wrap items-baseline justify-between gap-x-4 px-4 sm:px-0">
      <h1 className="text-xl font-semibold">
        {firstName ? `${greeting}, ${firstName}` : greeting}
      </h1>
      <p className="text-ink-soft">{formatLongDate(now, languageToLocale(language))}</p>
    </header>
  )
}

function getGreetingKey(hour: number) {
  if (hour < 12) return 'dashGreetingMorning'
  return hour < 18 ? 'dashGreetingAfternoon' : 'dashGreetingEvening'
}

const LONG_DATE = { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' } as const

/** It stands alone, so it begins with a capital in every language. */
const formatLongDate = (date: Date, locale: string) =>
  date
    .toLocaleDateString(locale, LONG_DATE)
    .replace(/^\p{L}/u, (letter) => letter.toLocaleUpperCase(locale))
