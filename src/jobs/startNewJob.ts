/*
 * Makes a job of the given kind from the current settings, opens it in the editor and shows the
 * main view.
 */
import { showView } from '../state/navigation'
import { putInEditor } from '../state/openJob'
import { useSettings } from '../storage/stores/settings'
import { type JobKind, newJob } from './newJob'

export function startNewJob(kind: JobKind) {
  putInEditor({ currentEstimate: newJob(kind, useSettings.getState()) })
  showView('main')
}
