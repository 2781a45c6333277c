/** The keyboard goes on at a job, when it is on the page. */
export function focusRow(jobId: string | null) {
  const row = jobId && document.querySelector<HTMLElement>(`[data-row="${CSS.escape(jobId)}"]`)
  if (!row) return
  row.focus({ preventScroll: true })
  row.scrollIntoView({ block: 'nearest' })
}
