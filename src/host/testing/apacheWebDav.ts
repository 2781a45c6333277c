import { spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { chmod, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { wait } from '../../utils/wait'
import { endWithTests } from './endWithTests'
import { findFreePort } from './findFreePort'

const PROGRAM = '/usr/sbin/apache2'
const moduleFile = (name: string) => `/usr/lib/apache2/modules/mod_${name}.so`
const NEEDED = [
  'mpm_event',
  'authn_core',
  'authn_file',
  'authz_core',
  'authz_user',
  'auth_basic',
  'dav',
  'dav_fs',
  'dir',
]

/** Why the tests with a real WebDAV server cannot run here, or nothing. */
export const apacheMissing = [PROGRAM, ...NEEDED.map(moduleFile)].every((path) => existsSync(path))
  ? ''
  : 'apache2 with mod_dav is not installed'

const configuration = (folder: string, port: number) => `
ServerRoot "${folder}"
ServerName 127.0.0.1
Listen 127.0.0.1:${port}
PidFile "${folder}/pid"
ErrorLog "${folder}/errors"
${NEEDED.map((name) => `LoadModule ${name}_module ${moduleFile(name)}`).join('\n')}
${process.getuid?.() === 0 ? 'User www-data\nGroup www-data' : ''}
DavLockDB "${folder}/locks/db"
DocumentRoot "${folder}/share"
<Directory "${folder}/share">
  Dav On
  AuthType Basic
  AuthName work
  AuthUserFile "${folder}/users"
  Require valid-user
</Directory>
`

async function waitUntilAnswering(url: string) {
  for (let attempt = 0; attempt < 400; attempt++) {
    if (await fetch(url).catch(() => null)) return
    await wait(50)
  }
  throw new Error('Apache does not answer')
}

/** A real WebDAV server on this machine with an empty folder. */
export async function startApache() {
  const folder = await mkdtemp(join(tmpdir(), 'zelvano-webdav-'))
  const port = await findFreePort()
  const password = 'geheim'
  const digest = createHash('sha1').update(password).digest('base64')
  await writeFile(join(folder, 'users'), `werkstatt:{SHA}${digest}\n`)
  await writeFile(join(folder, 'httpd.conf'), configuration(folder, port))
  await chmod(folder, 0o755)
  for (const name of ['share', 'locks']) {
    await mkdir(join(folder, name))
    // Started by root, the server works as a user of its own.
    await chmod(join(folder, name), 0o777)
  }
  const args = ['-f', join(folder, 'httpd.conf'), '-DFOREGROUND']
  const server = endWithTests(spawn(PROGRAM, args, { stdio: 'inherit' }))
  const baseUrl = `http://127.0.0.1:${port}/`
  await waitUntilAnswering(baseUrl)
  return {
    server: { baseUrl, username: 'werkstatt', password, allowSelfSigned: false },
    share: join(folder, 'share'),
    async stop() {
      server.kill()
      await once(server, 'exit')
      // Whoever shares the folder may still write.
      await rm(folder, { recursive: true, maxRetries: 10 })
    },
  }
}
