import type { ComponentProps } from 'react'
import { Section } from '../../ui/Section'
import { useIsPriceLocked } from '../shared/useLinkedInvoice'

type Props = ComponentProps<typeof Section> & {
  /** Nothing in it makes the price. */
  isUnpriced?: boolean
}

/** It can be read also where the invoice of the job allows no other price. */
export function ExtraSection({ isUnpriced = false, children, ...section }: Props) {
  const isLocked = useIsPriceLocked()
  return (
    <Section {...section}>
      <div inert={isLocked && !isUnpriced} className="inert:opacity-60">
        {children}
      </div>
    </Section>
  )
}
