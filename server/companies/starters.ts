import { execFile } from 'node:child_process'
import { mkdir, rm, stat, writeFile } from 'node:fs/promises'
import { homedir } from 'node:os'
import { dirname, join } from 'node:path'
import { promisify } from 'node:util'
import { findLinuxFolder } from '../linuxFolder'
import type { Company } from './companies'

const run = promisify(execFile)

/** What opens a business: the program with its arguments. */
type Command = string[]

type System = {
  ending: string
  /** The desktop, and where the system looks for programs. */
  folders: () => Promise<string[]>
  write: (file: string, command: Command, label: string) => Promise<unknown>
}

const quoted = (text: string) => `"${text.replace(/["`$\\]/g, '\\$&')}"`

const writeProgram = (file: string, lines: string[]) =>
  writeFile(file, `${lines.join('\n')}\n`, { mode: 0o755 })

const linux: System = {
  ending: '.desktop',
  async folders() {
    const data = process.env.XDG_DATA_HOME || join(homedir(), '.local', 'share')
    return [join(data, 'applications'), await findLinuxFolder('DESKTOP', 'Desktop')]
  },
  write: (file, command, label) =>
    writeProgram(file, [
      '[Desktop Entry]',
      'Type=Application',
      `Name=Zelvano – ${label.replaceAll('\\', '\\\\')}`,
      // Read twice: as a text of this file, then as a command, where % has a meaning too.
      `Exec=${command.map(quoted).join(' ').replaceAll('\\', '\\\\').replaceAll('%', '%%')}`,
      'Terminal=false',
      'Categories=Office;',
    ]),
}

const darwin: System = {
  ending: '.command',
  folders: async () => [join(homedir(), 'Desktop'), join(homedir(), 'Applications')],
  write: (file, command) =>
    writeProgram(file, ['#!/bin/sh', `exec ${command.map(quoted).join(' ')}`]),
}

const WINDOWS_FOLDERS = `
[Console]::OutputEncoding = [Text.Encoding]::UTF8
'Programs', 'Desktop' | ForEach-Object { [Environment]::GetFolderPath($_) }`

/** The texts come as variables, so that none can be read as a part of the script. */
const WINDOWS_LINK = `
$link = (New-Object -ComObject WScript.Shell).CreateShortcut($env:LINK_FILE)
$link.TargetPath = $env:LINK_PROGRAM
$link.Arguments = $env:LINK_ARGUMENTS
$link.Description = $env:LINK_LABEL
$link.WindowStyle = 7
$link.Save()`

const runPowershell = (script: string, env = {}) =>
  run('powershell', ['-NoProfile', '-Command', script], { env: { ...process.env, ...env } })

const win32: System = {
  ending: '.lnk',
  folders: async () => (await runPowershell(WINDOWS_FOLDERS)).stdout.split(/\r?\n/).filter(Boolean),
  write: (file, [program, ...args], label) =>
    runPowershell(WINDOWS_LINK, {
      LINK_FILE: file,
      LINK_PROGRAM: program,
      LINK_ARGUMENTS: args.map((text) => `"${text}"`).join(' '),
      LINK_LABEL: label,
    }),
}

const SYSTEMS: { [platform: string]: System } = { win32, darwin }

const system = SYSTEMS[process.platform] ?? linux

const filesOf = async ({ slug }: Company) =>
  (await system.folders()).map((folder) => join(folder, `Zelvano ${slug}${system.ending}`))

/** On the desktop and in the start menu. */
export async function addStarters(company: Company, command: Command) {
  for (const file of await filesOf(company)) {
    await mkdir(dirname(file), { recursive: true })
    await system.write(file, command, company.label)
  }
}

/** Answers the files that are gone. */
export async function removeStarters(company: Company) {
  const removed: string[] = []
  for (const file of await filesOf(company)) {
    const isThere = await stat(file).catch(() => null)
    await rm(file, { force: true })
    if (isThere) removed.push(file)
  }
  return removed
}
