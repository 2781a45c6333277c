import { formatNumber } from '../../engine/format'
import type { JobReportContext } from './jobReportModel'

/** Work units or hours, with the signs of the amounts beside them. */
export const writeUnits = (
  units: number,
  { currency }: Pick<JobReportContext, 'currency'>,
  decimals = 2,
) => formatNumber(units, currency, decimals)
