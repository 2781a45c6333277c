/*
 * Drives the guard of a backup run with a faked clock, once into the idle limit and once into the
 * ceiling, and checks that an ended guard stays as it is.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createBackupRunGuard } from './runGuard'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const LIMITS = { idleMs: 60_000, ceilingMs: 300_000 }

it('gives up a run that stands still, and nothing brings it back', async () => {
  // A listener that throws must not keep the run from being rejected.
  const onAbort = vi.fn(() => {
    throw new Error('nobody listens')
  })
  const guard = createBackupRunGuard({ ...LIMITS, onAbort })
  const run = guard.guard(new Promise(() => {}))
  // Attached before the clock moves, so that the rejection finds a handler.
  const failure = expect(run).rejects.toThrow('BACKUP_TIMEOUT: idle')
  await vi.advanceTimersByTimeAsync(59_000)
  expect(guard.aborted).toBe(false)
  await vi.advanceTimersByTimeAsync(1_000)
  await failure
  // Comes too late: the first reason stays, and onAbort isn't called again.
  guard.cancel()
  expect(guard.reason).toBe('idle')
  expect(onAbort).toHaveBeenCalledOnce()
  expect(guard.progress.isAborted()).toBe(true)
})

it('ends a run that goes on for ever, and leaves one alone that has ended', async () => {
  const guard = createBackupRunGuard(LIMITS)
  // A tick every 30 s stays below the idle limit of 60 s, so only the ceiling of 300 s can end
  // this run.
  const ticking = setInterval(guard.tick, 30_000)
  await vi.advanceTimersByTimeAsync(299_000)
  expect(guard.reason).toBeNull()
  await vi.advanceTimersByTimeAsync(2_000)
  expect(guard.reason).toBe('ceiling')
  clearInterval(ticking)

  const ended = createBackupRunGuard(LIMITS)
  expect(await ended.guard(Promise.resolve('done'))).toBe('done')
  ended.dispose()
  await vi.advanceTimersByTimeAsync(400_000)
  expect(ended.reason).toBeNull()
})
