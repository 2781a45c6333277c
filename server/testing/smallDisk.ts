import { execFileSync, spawnSync } from 'node:child_process'
import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { onTestFinished } from 'vitest'

/** The folder of a disk with room for one megabyte, or none where this user can't have one. */
export async function smallDisk(folder: string) {
  const disk = join(folder, 'disk')
  await mkdir(disk)
  const { status } = spawnSync('mount', ['-t', 'tmpfs', '-o', 'size=1m', 'none', disk])
  if (status !== 0) return null
  onTestFinished(() => void execFileSync('umount', ['-l', disk]))
  return disk
}
