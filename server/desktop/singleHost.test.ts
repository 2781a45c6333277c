import { mkdir, utimes, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { temporaryFolder } from '../testing/temporaryFolder'
import { becomeOnlyHost } from './singleHost'

/** After a change of the user, the variable names a folder of somebody else, or none. */
test.each(['', '/nowhere'])(
  'a second start hands its files to the first, also after a crash «%s»',
  async (folder) => {
    const profile = await temporaryFolder()
    vi.stubEnv('XDG_RUNTIME_DIR', folder)
    onTestFinished(() => void vi.unstubAllEnvs())
    const received: string[][] = []
    const start = (...files: string[]) =>
      becomeOnlyHost(profile, files, (opened) => received.push(opened))
    // What a kill in the middle of a start leaves.
    await writeFile(join(profile, 'host.sock'), '')
    await mkdir(join(profile, 'starting'))
    await utimes(join(profile, 'starting'), 0, 0)

    const starts = await Promise.all([start('/a'), start('/b'), start('/c')])
    const [first, ...others] = starts.filter((host) => host !== null)
    expect(others).toEqual([])
    expect(received).toHaveLength(2)
    expect(await start('/a b.zvx', '/ü')).toBeNull()
    expect(received[2]).toEqual(['/a b.zvx', '/ü'])
    first?.close()
    const second = await start('/d')
    expect(second).not.toBeNull()
    expect(await start()).toBeNull()
    second?.close()
  },
)
