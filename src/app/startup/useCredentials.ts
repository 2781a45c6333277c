import { useEffect } from 'react'
import { markScanKey } from '../../host/scan/scanAccess'
import {
  CREDENTIAL_KEYS,
  getDocScanApiKey,
  getImapPassword,
  getSmtpPassword,
  preloadAndroidCredentials,
  preloadDesktopCredentials,
} from '../../host/secrets/credentials'
import { editSettings, storeSettings, useSettings } from '../../storage/stores/settings'

/** The secrets come from the host's own store, which answers late; in memory they join the settings. */
async function loadCredentials() {
  const preloads = [preloadAndroidCredentials, preloadDesktopCredentials]
  await Promise.allSettled(preloads.map((preload) => preload(CREDENTIAL_KEYS)))
  const secrets = {
    smtpPass: getSmtpPassword(),
    imapPass: getImapPassword(),
    docScanApiKey: getDocScanApiKey(),
  }
  const known = Object.fromEntries(Object.entries(secrets).filter(([, secret]) => secret))
  editSettings((now) => ({ ...now, ...known }))
  noteKeyOwner()
}

/** Before another device chooses another provider for all of them. */
function noteKeyOwner() {
  const settings = useSettings.getState()
  const { docScanKeyProvider } = markScanKey(settings)
  if (docScanKeyProvider && docScanKeyProvider !== settings.docScanKeyProvider)
    storeSettings((now) => ({ ...now, docScanKeyProvider }))
}

let isStarted = false

/** Once a page: React mounts everything twice while developing. */
export function useCredentials() {
  useEffect(() => {
    if (isStarted) return
    isStarted = true
    void loadCredentials()
  }, [])
}
