import { getVatLabel } from '../../engine/regions/regionTexts'
import { useI18n } from '../../locales/LocaleProvider'
import { useRegion } from '../../ui/region'

/** Customers pay the tax, technicians have no part in it: two amounts for one job are both right. */
export function useTaxNotes() {
  const { t } = useI18n()
  const tax = getVatLabel(t, useRegion())
  const write = (text: string) => text.replace('{tax}', tax)
  return {
    included: write(t.analyticsInclTax),
    excluded: write(t.analyticsExclTax),
    ofInsurers: write(t.analyticsInsurerTax),
  }
}
