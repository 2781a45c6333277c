/*
 * Draws the stages of the funnel as bars in the given order, each after the first with its share
 * of the one before: 30 after 40 gives 75 %.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { EmptyStateLabel } from '../../ui/EmptyStateLabel'
import { BarList } from '../charts/BarList'
import type { SectionProps } from './sectionProps'

/** Of those who came as far as the stage before. */
const shareOf = (count: number, before: number) =>
  before > 0 ? `${Math.round((count / before) * 100)} %` : '100 %'

export function FunnelSection({ figures: { funnel } }: SectionProps) {
  const { t } = useI18n()
  // A missing first stage and a first count of 0 both show the empty label.
  if (!funnel[0]?.count) return <EmptyStateLabel label={t.analyticsNoData} />
  const lines = funnel.map(({ key, count }, index) => ({
    key,
    name: t[`analyticsFunnel_${key}`],
    count,
    detail: index > 0 ? shareOf(count, funnel[index - 1]?.count ?? 0) : '',
  }))
  return <BarList label={t.analyticsFunnelTitle} lines={lines} />
}
