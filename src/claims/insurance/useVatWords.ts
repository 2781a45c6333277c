import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'

/** Where VAT has another name, the texts about it call it so. */
export function useVatWords() {
  const { t } = useI18n()
  const region = useRegion()
  return (text: string) => text.replaceAll(t.mwst, getVatLabel(t, region))
}
