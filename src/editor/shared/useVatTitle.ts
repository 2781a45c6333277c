import { getVatLabel } from '../../engine/regions/regionTexts'
import { useJobSettings } from '../../jobs/jobSettings'
import { useI18n } from '../../locales/LocaleProvider'
import { useWriteNumber } from '../../ui/useWriteNumber'

/** The region's name of the tax and its rate. */
export function useVatTitle(vatPercent: number) {
  const { t } = useI18n()
  const write = useWriteNumber()
  const region = useJobSettings((settings) => settings.region)
  return `${getVatLabel(t, region)} ${write(vatPercent)}%`
}
