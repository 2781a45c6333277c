import { ChevronDown, UserRound } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import { changeEstimate } from '../../state/openJob'
import { Menu } from '../../ui/Menu'
import { assignRest, shareAllPanels, useAssignableTechnicians } from './technicians'

/** One choice in place of a press on every panel. */
export function AssignRestMenu() {
  const { t } = useI18n()
  const technicians = useAssignableTechnicians()
  if (!technicians) return null
  const { names } = technicians
  return (
    <Menu
      trigger={
        <button
          type="button"
          title={t.hagelTechAssignAria}
          aria-label={t.hagelTechAssignAria}
          className="text-ink-soft hover:bg-desk hover:text-ink coarse:h-11 coarse:min-w-11 -mr-1 inline-flex h-6 items-center justify-center rounded-sm px-0.5"
        >
          <UserRound aria-hidden className="size-4" />
          <ChevronDown aria-hidden className="size-3" />
        </button>
      }
      items={[
        ...names.map((name) => ({
          label: t.hagelTechRest.replace('{name}', () => name),
          onClick: () => changeEstimate((job) => assignRest(job, name, names)),
        })),
        'separator',
        { label: t.hagelTechShareAll, onClick: () => changeEstimate(shareAllPanels) },
      ]}
    />
  )
}
