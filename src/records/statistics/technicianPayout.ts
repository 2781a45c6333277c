import { round2 } from '../../engine/money'
import {
  getPayoutPercent,
  getTechnicianRate,
  hasPayoutPercent,
} from '../../engine/technicians/technicians'
import type { AppSettings } from '../types/settings'

/** Who pushes dents out has a share of the job's value, who removes and refits parts is paid by the hour. */
export type TechnicianKind = 'pdr' | 'rr'

export type PayoutSettings = { percent: number; rate?: number | undefined }

type Rates = Pick<
  AppSettings,
  'technicianPayoutPercent' | 'demontagePayoutPercent' | 'demontageHourlyRate'
>

/** Nothing where the settings say nothing of him: then nobody knows what he is paid. */
export function findPayoutSettings(
  settings: Rates,
  kind: TechnicianKind,
  name: string,
): PayoutSettings | undefined {
  if (kind === 'pdr') {
    const { technicianPayoutPercent: percents } = settings
    return hasPayoutPercent(percents, name)
      ? { percent: getPayoutPercent(percents, name) }
      : undefined
  }
  const rate = getTechnicianRate(settings.demontageHourlyRate, name)
  const percent = getPayoutPercent(settings.demontagePayoutPercent, name)
  return rate === undefined ? undefined : { rate, percent }
}

/** In whole cents, so that the jobs of a week make what is paid for it. Null without an hourly rate. */
export function computeTechnicianPayout(
  { value, payoutBaseHours }: { value: number; payoutBaseHours: number },
  kind: TechnicianKind,
  { percent, rate }: PayoutSettings,
): number | null {
  if (kind === 'pdr') return round2((value * percent) / 100)
  return rate === undefined ? null : round2((payoutBaseHours * rate * percent) / 100)
}
