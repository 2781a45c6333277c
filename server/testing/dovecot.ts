import { execFileSync, spawn } from 'node:child_process'
import { once } from 'node:events'
import {
  chmodSync,
  chownSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs'
import { connect } from 'node:net'
import { tmpdir, userInfo } from 'node:os'
import { join } from 'node:path'
import { endWithTests } from '../../src/host/testing/endWithTests'
import { findFreePort } from '../../src/host/testing/findFreePort'
import { wait } from '../../src/utils/wait'

/** Outside the search path of ordinary users. */
const PROGRAM = '/usr/sbin/dovecot'

/** Why the tests with a real mailbox cannot run here, or nothing. */
export const dovecotMissing = existsSync(PROGRAM) ? '' : 'dovecot-imapd is not installed'

const mailboxes = (names: string[]) =>
  names.map((name) => `mailbox "${name}" {\n auto = create\n }`).join('\n')

const isRoot = userInfo().uid === 0
/** Dovecot keeps no mail for root, so there it is for nobody. */
const MAIL_OWNER = isRoot ? 65534 : userInfo().uid

/** As root it changes to users of its own, which nobody else can. */
const ownUser = `
default_internal_user = ${userInfo().username}
default_internal_group =
default_login_user = ${userInfo().username}`

const configuration = (folder: string, port: number, tlsPort: number, names: string[]) => `
protocols = imap
base_dir = ${folder}/run
state_dir = ${folder}/state
log_path = ${folder}/log
${isRoot ? '' : ownUser}
first_valid_uid = 1
mail_location = maildir:${folder}/mail
mail_save_crlf = yes
disable_plaintext_auth = no
ssl = yes
ssl_cert = <${folder}/cert.pem
ssl_key = <${folder}/key.pem
namespace inbox {
  inbox = yes
  ${mailboxes(names)}
}
passdb {
  driver = static
  args = password=geheim
}
userdb {
  driver = static
  args = uid=${MAIL_OWNER} gid=${MAIL_OWNER} home=${folder}/mail
}
service imap-login {
  chroot =
  inet_listener imap {
    address = 127.0.0.1
    port = ${port}
  }
  inet_listener imaps {
    address = 127.0.0.1
    port = ${tlsPort}
  }
}
service anvil {
  chroot =
}
`

async function waitFor(port: number, folder: string) {
  for (let attempt = 0; attempt < 400; attempt++) {
    const socket = connect(port, '127.0.0.1')
    const isOpen = await once(socket, 'connect').then(
      () => true,
      () => false,
    )
    socket.destroy()
    if (isOpen) return
    await wait(50)
  }
  throw new Error(readFileSync(join(folder, 'log'), 'utf8'))
}

/** A real mailbox on this machine for any user, password "geheim". */
export async function startDovecot(folders: string[]) {
  const folder = mkdtempSync(join(tmpdir(), 'dovecot-'))
  chmodSync(folder, 0o755)
  mkdirSync(join(folder, 'mail'))
  chownSync(join(folder, 'mail'), MAIL_OWNER, MAIL_OWNER)
  const [port, tlsPort] = [await findFreePort(), await findFreePort()]
  const certificate = ['req', '-x509', '-newkey', 'ec', '-pkeyopt', 'ec_paramgen_curve:P-256']
  const files = ['-nodes', '-keyout', `${folder}/key.pem`, '-out', `${folder}/cert.pem`]
  execFileSync('openssl', [...certificate, ...files, '-subj', '/CN=localhost'], { stdio: 'ignore' })
  const configFile = join(folder, 'dovecot.conf')
  writeFileSync(configFile, configuration(folder, port, tlsPort, folders))
  const process = endWithTests(spawn(PROGRAM, ['-F', '-c', configFile], { stdio: 'ignore' }))
  await waitFor(port, folder)
  return {
    port,
    tlsPort,
    /** The mails of a folder as they are stored: none before the first login makes it. */
    mailsIn(name: string) {
      const parts = ['cur', 'new'].map((part) => join(folder, 'mail', `.${name}`, part))
      return parts
        .filter((part) => existsSync(part))
        .flatMap((part) => readdirSync(part).map((file) => readFileSync(join(part, file), 'utf8')))
    },
    async stop() {
      process.kill()
      await once(process, 'exit')
      rmSync(folder, { recursive: true, force: true })
    },
  }
}
