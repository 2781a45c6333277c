import { useShallow } from 'zustand/react/shallow'
import type { JobPanel, JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { rememberLast } from '../../utils/rememberLast'

/** A key asks for the panels of a hundred cells. */
const indexPanels = rememberLast(
  (panels: JobPayload['panels'], customPanels: JobPayload['customPanels']) =>
    new Map([...(customPanels ?? []), ...(panels ?? [])].map((panel) => [panel.id, panel])),
)

/** A cell takes only what it shows, so that a key draws anew no more than it changes. */
export function usePanel<Part extends object>(
  panelId: string,
  pick: (panel: JobPanel) => Part,
): Part | undefined {
  // A key changes one panel, and a hundred cells ask whether it was theirs.
  let last: { panel: JobPanel | undefined; part: Part | undefined } | undefined
  return useOpenJob(
    useShallow((job) => {
      const panel = indexPanels(job.currentEstimate.panels, job.currentEstimate.customPanels).get(
        panelId,
      )
      if (!last || last.panel !== panel) last = { panel, part: panel && pick(panel) }
      return last.part
    }),
  )
}
