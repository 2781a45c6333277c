import { nameVat } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'

export function useVatWords() {
  const { t } = useI18n()
  const region = useRegion()
  return (text: string) => nameVat(text, t, region)
}
