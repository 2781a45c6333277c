import { Check, ChevronRight } from 'lucide-react'

type Step = {
  label: string
  /** What was entered. A step without it is still to be done. */
  value?: string | undefined
  /** Still to be done, although there is a value. */
  isOpen?: boolean | undefined
  onClick: () => void
}

/** Things to fill in; each leads to its place. */
export function StepList({ steps }: { steps: readonly Step[] }) {
  const isBegun = steps.some(({ value }) => value)
  return (
    <ul className="divide-rule border-rule divide-y border-y">
      {steps.map(({ label, value, isOpen, onClick }) => (
        <li key={label}>
          <button
            type="button"
            onClick={onClick}
            className="hover:bg-quiet min-h-control flex w-full items-center gap-2 px-2 py-1.5 text-left"
          >
            {isBegun && (
              <Check
                aria-hidden
                className={
                  value && !isOpen
                    ? 'size-4 shrink-0 text-emerald-700'
                    : 'size-4 shrink-0 opacity-0'
                }
              />
            )}
            <span className="flex-1">{label}</span>
            <span className="text-ink-soft truncate">{value}</span>
            <ChevronRight aria-hidden className="text-ink-soft size-4 shrink-0" />
          </button>
        </li>
      ))}
    </ul>
  )
}
