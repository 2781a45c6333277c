#!/usr/bin/env node
// The one file that opens an installation, whatever its newest version: shortcuts name it.
import { readFileSync } from 'node:fs'

const { version, previous } = JSON.parse(
  readFileSync(new URL('current.json', import.meta.url), 'utf8'),
)

/** After a power cut the newest one may be damaged. */
for (const name of [version, previous]) {
  try {
    await import(`./versions/${name}/dist/server/main.js`)
    break
  } catch (error) {
    console.error(error)
    process.exitCode = 1
  }
}
