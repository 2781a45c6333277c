import type { Maybe } from '../../engine/types'

export type Fact = { label: string; value: Maybe<string> }

type FactListProps = { title: string; facts: readonly Fact[] }

const isTold = ({ value }: Fact) => Boolean(value?.trim())

/** Label and value; what is empty is left out. Line breaks of a value stay. */
export const FactRows = ({ facts }: Pick<FactListProps, 'facts'>) => (
  <dl>
    {facts.filter(isTold).map(({ label, value }) => (
      <div key={label}>
        <dt>{label}</dt>
        <dd>{value}</dd>
      </div>
    ))}
  </dl>
)

/** Without any fact there is no heading either. */
export const FactList = ({ title, facts }: FactListProps) =>
  facts.some(isTold) && (
    <section className="facts">
      <h2>{title}</h2>
      <FactRows facts={facts} />
    </section>
  )
