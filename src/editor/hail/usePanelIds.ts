import { useShallow } from 'zustand/react/shallow'
import { useJobSettings } from '../../jobs/jobSettings'
import { sortByPanelOrder } from '../../records/jobs/panelOrder'
import type { JobPanel } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { allowsCustomPanels } from './hailTariff'

const listIds = (panels: readonly JobPanel[] = []) => panels.flatMap(({ id }) => id ?? [])

/** The car's panels in the workshop's order, and the ones that the user added to this job. */
export function usePanelIds() {
  const order = useSettings((settings) => settings.hagelPanelOrder)
  const region = useJobSettings((settings) => settings.region)
  const standardIds = useOpenJob(
    useShallow(({ currentEstimate: { panels } }) =>
      sortByPanelOrder(listIds(panels), (id) => id, order),
    ),
  )
  const allowsCustom = useOpenJob((job) => allowsCustomPanels(job.currentEstimate, { region }))
  const customIds = useOpenJob(
    useShallow((job) => (allowsCustom ? listIds(job.currentEstimate.customPanels) : [])),
  )
  return { standardIds, customIds, allowsCustom }
}
