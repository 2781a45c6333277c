import type { Maybe } from '../../engine/types'

export type Fact = { label: string; value: Maybe<string> }

type FactListProps = { title: string; facts: readonly Fact[] }

/** Label and value; what is empty is left out. Line breaks of a value stay. */
export const FactRows = ({ facts }: Pick<FactListProps, 'facts'>) => (
  <dl>
    {facts
      .filter(({ value }) => value?.trim())
      .map(({ label, value }) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </div>
      ))}
  </dl>
)

export const FactList = ({ title, facts }: FactListProps) => (
  <section className="facts">
    <h2>{title}</h2>
    <FactRows facts={facts} />
  </section>
)
