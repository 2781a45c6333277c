import { execFileSync, spawnSync } from 'node:child_process'

const SCRIPT = `
import json, sys, zipfile
archive = zipfile.ZipFile(sys.argv[1])
assert archive.testzip() is None
print(json.dumps({name: archive.read(name).hex() for name in archive.namelist()}))`

/** Programs that know nothing of ours. */
export const canReadZip = ['unzip', 'python3'].every((name) => !spawnSync(name, ['-h']).error)

/** The files of an archive by their names, once others have found it whole. */
export function readZip(path: string): { [name: string]: Buffer } {
  execFileSync('unzip', ['-tqq', path])
  const output = execFileSync('python3', ['-c', SCRIPT, path], { maxBuffer: 1e9 })
  const files: { [name: string]: string } = JSON.parse(output.toString('utf8'))
  return Object.fromEntries(
    Object.entries(files).map(([name, hex]) => [name, Buffer.from(hex, 'hex')]),
  )
}
