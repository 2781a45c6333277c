import { ownEntry } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import type { InvoiceRowKeyData } from '../../records/invoices/getInvoiceRowKeyData'
import type { AppSettings } from '../../records/types/settings'
import { withEnglishTemplateAliases } from '../../utils/templateVariables'
import { formatSwissPlate } from './swissPlate'

export const DEFAULT_ROW_DETAIL_TEMPLATE = '{Kennzeichen} - {AuftragsNr}'

/** Before there was a switch, a template of one's own turned the line on. */
export const isRowDetailEnabled = ({
  invoiceRowDetailEnabled: isEnabled,
  invoiceRowDetailTemplate: template,
}: Pick<AppSettings, 'invoiceRowDetailEnabled' | 'invoiceRowDetailTemplate'>) =>
  isEnabled ?? Boolean(template?.trim())

const collapse = (text: string) => text.replace(/\s+/g, ' ').trim()

/**
 * The line under a row that tells which job it is. Words of the template stand and fall with the
 * value that follows them, and a separator stands only between two values.
 */
export function renderInvoiceRowDetail(
  template: string,
  { orderNo, rego, vin }: Pick<InvoiceRowKeyData, 'orderNo' | 'rego' | 'vin'>,
  t: TextTable,
): string {
  const plate = formatSwissPlate(rego)
  const chassis = vin.trim() && `VIN ${vin.trim().slice(-6)}`
  const order = orderNo.trim()
  const values = withEnglishTemplateAliases({
    Kennzeichen: plate ? `${t.invoiceRowDetailPlateLabel} ${plate}` : chassis,
    AuftragsNr: order && `${t.invoiceRowDetailOrderLabel} ${order}`,
  })
  const places = template.matchAll(/([^{}]*)\{([^{}]+)\}/g)
  return [...places].reduce((line, [, before = '', name]) => {
    const value = collapse(ownEntry(values, name) ?? '')
    if (!value) return line
    const words = before.replace(/^[^\p{L}\p{N}]+/u, '')
    const separator = before.slice(0, before.length - words.length)
    const sign = /\S/u.exec(separator)?.[0]
    const gap = sign ? ` ${sign} ` : separator && ' '
    return collapse(`${line}${line && gap}${words}${value}`)
  }, '')
}
