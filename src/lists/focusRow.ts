/** Missing when the job is not on the page. */
export const findRow = (jobId: string | null) =>
  jobId === null ? null : document.querySelector<HTMLElement>(`[data-row="${CSS.escape(jobId)}"]`)

/** The keyboard goes on at a job, when it is on the page. */
export function focusRow(jobId: string | null) {
  const row = findRow(jobId)
  if (!row) return
  row.focus({ preventScroll: true })
  row.scrollIntoView({ block: 'nearest' })
}
