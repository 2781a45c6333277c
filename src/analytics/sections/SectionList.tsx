/*
 * Lists the sections of the analytics page as cards that the user can fold and put in another
 * order. SECTIONS defines what exists, useLayout holds the order and the folded ids and stores
 * each change, and SectionList joins the two and leaves out sections with nothing to tell. While
 * arranging is on, each card shows a grip and only a dimmed strip of its content.
 */
import { arrayMove } from '@dnd-kit/sortable'
import {
  Building2,
  ChartNoAxesColumn,
  Filter,
  GripVertical,
  Handshake,
  type LucideIcon,
  Users,
  Wrench,
} from 'lucide-react'
import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { cx } from '../../ui/cx'
import { Section } from '../../ui/Section'
import { SortableList, useSortableItem } from '../../ui/SortableList'
import { showToast } from '../../ui/toasts'
import {
  type AnalyticsLayout,
  loadAnalyticsLayout,
  mergeSectionOrder,
  resetAnalyticsLayout,
  saveAnalyticsLayout,
} from '../analyticsLayout'
import { AuftraggeberSection } from './AuftraggeberSection'
import { CustomersSection } from './CustomersSection'
import { FunnelSection } from './FunnelSection'
import { OperationsSection } from './OperationsSection'
import { RevenueSection } from './RevenueSection'
import { SubcontractorSection } from './SubcontractorSection'
import type { SectionProps } from './sectionProps'
import { TeamSection } from './TeamSection'

type SectionDef = {
  /**
   * Stored in the user's layout, so renaming one makes a saved position and fold state lose their
   * section.
   */
  id: string
  title: TextKey
  icon: LucideIcon
  Body: (props: SectionProps) => ReactNode
  /** Only who works with partners has anything to read there. */
  isShown?: (figures: SectionProps['figures']) => boolean
}

/** In the order in which a new user finds them. */
const SECTIONS: readonly SectionDef[] = [
  {
    id: 'revenue',
    title: 'analyticsRevenueTitle',
    icon: ChartNoAxesColumn,
    Body: RevenueSection,
  },
  { id: 'customers', title: 'analyticsCustomersTitle', icon: Building2, Body: CustomersSection },
  { id: 'funnel', title: 'analyticsFunnelTitle', icon: Filter, Body: FunnelSection },
  { id: 'operations', title: 'analyticsOperationsTitle', icon: Wrench, Body: OperationsSection },
  { id: 'team', title: 'analyticsTeamTitle', icon: Users, Body: TeamSection },
  {
    id: 'subcontractor',
    title: 'analyticsSubTitle',
    icon: Handshake,
    Body: SubcontractorSection,
    // Without any subcontractor the card is left out, but its id stays in the order.
    isShown: ({ subAnalytics }) => subAnalytics.perSub.length > 0,
  },
  {
    id: 'auftraggeber',
    title: 'analyticsAufTitle',
    icon: Handshake,
    Body: AuftraggeberSection,
    isShown: ({ aufAnalytics }) => aufAnalytics.perAuftraggeber.length > 0,
  },
]

/**
 * Serves both as the list of valid ids when a stored order is merged and as the order after a
 * reset.
 */
const ALL_IDS = SECTIONS.map(({ id }) => id)

/** What is unknown by now falls away, what is new stands at the end, and what is hidden keeps its place. */
function useLayout() {
  // Passed as a function, so the stored layout is read on the first render only and not on each
  // one.
  const [layout, setLayout] = useState<AnalyticsLayout>(() => {
    const { order, collapsed } = loadAnalyticsLayout()
    return { order: mergeSectionOrder(order, ALL_IDS), collapsed }
  })
  // Each change is stored and shown together, so the two do not drift apart. The caller has to
  // hand over a whole layout, not just the changed part.
  const change = (next: AnalyticsLayout) => {
    saveAnalyticsLayout(next)
    setLayout(next)
  }
  const { order, collapsed } = layout
  return {
    ...layout,
    // Both positions are looked up in the full order, not among the visible sections, so hidden
    // ones are kept. With revenue, customers, funnel, dropping funnel on revenue gives funnel,
    // revenue, customers.
    move: (id: string, to: string) =>
      change({ ...layout, order: arrayMove(order, order.indexOf(id), order.indexOf(to)) }),
    // Only folded sections are recorded, so one that is new to the user starts open.
    fold: (id: string, isOpen: boolean) =>
      change({
        ...layout,
        collapsed: isOpen ? collapsed.filter((one) => one !== id) : [...collapsed, id],
      }),
    // Does not go through change, which would store a layout again right after it was cleared.
    reset() {
      resetAnalyticsLayout()
      setLayout({ order: ALL_IDS, collapsed: [] })
    },
  }
}

/** The sections as the user has arranged them. */
export function SectionList(props: SectionProps) {
  const { t } = useI18n()
  const { order, collapsed, move, fold, reset } = useLayout()
  // Kept for this visit only: the page opens with arranging off, while order and folds are
  // remembered.
  const [isArranging, setArranging] = useState(false)
  // Follows the user's order and drops an id without a definition as well as a section whose
  // isShown says no. A section without isShown counts as shown.
  const shown = order.flatMap((id) => {
    const section = SECTIONS.find((one) => one.id === id)
    return section && (section.isShown?.(props.figures) ?? true) ? [section] : []
  })
  // Order and folds go back together. Arranging stays on, so the user can carry on from the
  // default order.
  function resetLayout() {
    reset()
    showToast({ text: t.analyticsLayoutResetToast })
  }
  return (
    <>
      <div className="-my-2 flex justify-end gap-2 max-sm:px-4">
        {isArranging && (
          <Button variant="ghost" size="sm" onClick={resetLayout}>
            {t.analyticsLayoutReset}
          </Button>
        )}
        <Button
          variant={isArranging ? 'primary' : 'ghost'}
          size="sm"
          aria-pressed={isArranging}
          onClick={() => setArranging(!isArranging)}
        >
          {isArranging ? t.analyticsArrangeDone : t.analyticsArrange}
        </Button>
      </div>
      <SortableList ids={shown.map(({ id }) => id)} onMove={move}>
        {shown.map((section) => (
          <AnalyticsSectionCard
            key={section.id}
            section={section}
            isOpen={!collapsed.includes(section.id)}
            isArranging={isArranging}
            onFold={(isOpen) => fold(section.id, isOpen)}
            {...props}
          />
        ))}
      </SortableList>
    </>
  )
}

type CardProps = SectionProps & {
  section: SectionDef
  isOpen: boolean
  isArranging: boolean
  onFold: (isOpen: boolean) => void
}

function AnalyticsSectionCard({ section, isOpen, isArranging, onFold, ...props }: CardProps) {
  const { t } = useI18n()
  // Icon gets a capital letter because JSX takes a lower-case name for an HTML element and not for
  // a component.
  const { id, title, icon: Icon, Body } = section
  // The second argument is true outside arranging, so the card is sortable only while its grip is
  // on show.
  const { frame, grip, onKeyDown } = useSortableItem(id, !isArranging)
  // Names the section too, as the grips would otherwise all read the same to a screen reader.
  const label = `${t.analyticsMoveSection}: ${t[title]}`
  return (
    <div {...frame}>
      <Card flush className={isArranging ? 'border-rule-strong! border-dashed' : undefined}>
        <Section
          level={2}
          title={
            <span className="flex items-center gap-2">
              <Icon aria-hidden className="text-ink-soft size-4" strokeWidth={1.75} />
              {t[title]}
            </span>
          }
          open={isOpen}
          onOpenChange={onFold}
          keepsAction
          action={
            isArranging && (
              <button
                type="button"
                {...grip}
                onKeyDown={onKeyDown}
                title={label}
                aria-label={label}
                className="text-ink-soft h-control w-control grid cursor-grab touch-none place-items-center active:cursor-grabbing"
              >
                <GripVertical aria-hidden className="size-4" />
              </button>
            )
          }
        >
          {/* While they are arranged, a glimpse of each will do: so all of them stay in sight. */}
          <div
            inert={isArranging}
            className={cx('-mx-4 -mb-4', isArranging && 'max-h-20 overflow-hidden opacity-50')}
          >
            <Body {...props} />
          </div>
        </Section>
      </Card>
    </div>
  )
}
