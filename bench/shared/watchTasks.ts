import type { Page } from 'playwright-core'

type TraceEvent = { name: string; pid: number; tid: number; tdur?: number; args: { name?: string } }

/**
 * What a page does while something goes on in it, in milliseconds of the processor: what other programs
 * do meanwhile makes it no longer. During the longest task it could not have answered a click.
 */
export async function watchTasks(page: Page, act: () => Promise<unknown>) {
  const devtools = await page.context().newCDPSession(page)
  const events: TraceEvent[] = []
  devtools.on('Tracing.dataCollected', ({ value }) => {
    for (const event of value as unknown as TraceEvent[]) events.push(event)
  })
  await devtools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      // Of long work, the end is kept.
      recordMode: 'recordContinuously',
      traceBufferSizeInKb: 50_000,
      includedCategories: ['disabled-by-default-devtools.timeline'],
      excludedCategories: ['*'],
    },
  })
  await act()
  const complete = new Promise((resolve) => devtools.once('Tracing.tracingComplete', resolve))
  await devtools.send('Tracing.end')
  await complete
  await devtools.detach()
  const windows = events.filter(({ args }) => args.name === 'CrRendererMain')
  const tasks = events
    .filter(({ name }) => name === 'RunTask')
    .filter(({ pid, tid }) => windows.some((thread) => thread.pid === pid && thread.tid === tid))
    .map(({ tdur = 0 }) => tdur / 1000)
  if (tasks.length === 0) throw new Error('The browser does not tell how long its tasks take')
  return {
    work: tasks.reduce((sum, task) => sum + task, 0),
    longest: tasks.reduce((most, task) => Math.max(most, task), 0),
  }
}
