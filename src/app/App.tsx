/*
 * Sets up language, region and date format for the whole application and lays out its frame, the
 * active screen and the dialogs within them. An unknown language falls back to German, a region
 * not yet chosen to 'CH' in the context.
 */
import { useLayoutEffect } from 'react'
import { getDateSeparator, setDateLocale } from '../engine/format'
import { getPanelNameOverrides, getRegionLocale } from '../engine/regions/regions'
import { LocaleProvider } from '../locales/LocaleProvider'
import { isKnownLanguage } from '../locales/languages'
import { useSettings } from '../storage/stores/settings'
import { DaySignContext, RegionContext } from '../ui/region'
import { UpdateNotice } from '../updates/notices/UpdateNotice'
import { ActiveView } from './ActiveView'
import { Dialogs } from './Dialogs'
import { AppFooter } from './frame/AppFooter'
import { AppHeader } from './frame/AppHeader'
import { LoadLater } from './LoadLater'
import { MountEffects } from './MountEffects'

export function App() {
  const language = useSettings((settings) => settings.language)
  const region = useSettings((settings) => settings.region)
  // This has to happen while rendering, before the date separator is read below and before any
  // child formats a date. In an effect it would come too late for the first picture.
  setDateLocale(getRegionLocale(region))
  // By it the benchmarks tell what somebody has waited for.
  useLayoutEffect(() => void performance.mark('first screen'), [])
  return (
    <LocaleProvider
      locale={isKnownLanguage(language) ? language : 'de'}
      panelOverrides={getPanelNameOverrides(region)}
    >
      <RegionContext value={region ?? 'CH'}>
        <DaySignContext value={getDateSeparator()}>
          <MountEffects />
          <AppHeader />
          <ActiveView />
          <AppFooter />
          <Dialogs />
          <UpdateNotice />
          <LoadLater />
        </DaySignContext>
      </RegionContext>
    </LocaleProvider>
  )
}
