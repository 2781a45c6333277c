import { Ellipsis } from 'lucide-react'
import type { RowAction } from '../jobs/jobActions'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { IconButton } from '../ui/IconButton'
import { openRowMenu } from './RowMenu'
import { offerNow, useIsRunning, useOfferAction } from './rowActions'

type Props<Shown> = {
  shown: Shown
  /** The first that the document offers is its next step; the menu begins with the others. */
  steps: readonly RowAction<Shown>[]
  menu: readonly (RowAction<Shown> | 'separator')[]
  /** Without room for a name, the menu begins with all steps. */
  hasRoom?: boolean
}

/** The next step of a document by name, and a menu with all else, for whoever has no pointer to call up more. */
export function StepTools<Shown extends { id: string }>({
  shown,
  steps,
  menu,
  hasRoom = true,
}: Props<Shown>) {
  const { t } = useI18n()
  const offer = useOfferAction(shown)
  const isRunning = useIsRunning(shown.id)
  const next = hasRoom ? steps.find((action) => offer(action) !== undefined) : undefined
  const step = next && offer(next)
  const label = t.invoiceTableActions
  const listChoices = () => (next && offerNow(shown, next)?.items) ?? []
  // Only now: a page holds up to a thousand rows, each with dozens of actions.
  const listOthers = () =>
    [...steps.filter((action) => action !== next), 'separator' as const, ...menu].map((entry) =>
      entry === 'separator' ? entry : offerNow(shown, entry),
    )
  return (
    <span className="inline-flex shrink-0 items-center gap-1">
      {step && (
        <Button
          // Another step is another button, also for a double click.
          key={step.label}
          size="sm"
          variant="ghost"
          busy={step.busy}
          disabled={step.disabled}
          title={step.note ?? step.label}
          onClick={(event) =>
            step.items
              ? openRowMenu({
                  jobId: shown.id,
                  anchor: event.currentTarget,
                  label: step.label,
                  listItems: listChoices,
                })
              : step.onClick?.(event)
          }
        >
          {step.short ?? step.label}
        </Button>
      )}
      <IconButton
        size="sm"
        icon={Ellipsis}
        label={label}
        busy={isRunning && !step?.busy}
        aria-haspopup="menu"
        onClick={({ currentTarget: anchor }) =>
          openRowMenu({ jobId: shown.id, anchor, label, listItems: listOthers })
        }
      />
    </span>
  )
}
