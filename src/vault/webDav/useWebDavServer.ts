import { create } from 'zustand'
import { isFolderUnsettled } from '../../host/workFolder/unsettledFolder'
import { getUseCloudSync } from '../../host/workFolder/vaultAdapter'
import { ZelvanoWebDav } from '../../host/workFolder/webDav/webDavPlugin'

type ServerState = {
  configured: boolean
  baseUrl: string
  username: string
  allowSelfSigned: boolean
  /** The work folder of this phone lies there, not in its own storage. */
  isInUse: boolean
  /** The server is known, but nobody has agreed to a folder on it. */
  lacksFolder: boolean
}

const UNKNOWN: ServerState = {
  configured: false,
  baseUrl: '',
  username: '',
  allowSelfSigned: false,
  isInUse: false,
  lacksFolder: false,
}

/** The server that this phone knows; its password is told to nobody. */
export const useWebDavServer = create<ServerState>(() => UNKNOWN)

const readStatus = () => ZelvanoWebDav.getStatus().catch(() => ({ success: false }) as const)

/** After each change of the server or of its use. */
export async function readWebDavServer() {
  const status = await readStatus()
  const { configured, baseUrl, username, allowSelfSigned } =
    status.success && 'configured' in status ? status : UNKNOWN
  const isInUse = getUseCloudSync()
  const server: ServerState = {
    configured: configured === true,
    baseUrl: baseUrl ?? '',
    username: username ?? '',
    allowSelfSigned: allowSelfSigned === true,
    isInUse,
    lacksFolder: isInUse && isFolderUnsettled(),
  }
  useWebDavServer.setState(server)
  return server
}
