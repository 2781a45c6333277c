/*
 * Shows the WebDAV server from the useWebDavServer store, or an invitation to set one up where
 * none is configured. Changing it is left to the wizard, checking it to a report dialog, and
 * forgetting it to a button with its own confirmation. The section holds only whether the check is
 * open; the rest follows the store.
 */
import { useEffect, useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { showAlert, showGoodNews } from '../../../dialogs/notice'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { Notice } from '../../../ui/Notice'
import { errorText } from '../../../utils/errorText'
import { forgetServer } from '../../../vault/webDav/connectServer'
import { readableAddress } from '../../../vault/webDav/joinWebDavUrl'
import { readWebDavServer, useWebDavServer } from '../../../vault/webDav/useWebDavServer'
import { VaultProbeReportDialog } from '../../../vault/webDav/VaultProbeReportDialog'
import { webDavWizard } from '../../../vault/webDav/webDavWizard'

/** The server that this phone knows. Its password is never shown. */
export function WebDavStatusSection() {
  const { t } = useI18n()
  const { configured, baseUrl, username, allowSelfSigned, isInUse, lacksFolder } = useWebDavServer()
  const [isChecking, setChecking] = useState(false)
  // Reads once on mount. void drops the promise, because an effect may return nothing but a
  // cleanup function.
  useEffect(() => void readWebDavServer(), [])
  // One element for both views below. It is the primary button as long as setting up is the next
  // step: without a server, or with one that lacks its folder.
  const setUp = (
    <Button
      variant={configured && !lacksFolder ? 'secondary' : 'primary'}
      onClick={() => webDavWizard.open(true)}
    >
      {configured ? t.webdavChangeButton : t.webdavSetupLauncherButton}
    </Button>
  )
  if (!configured) {
    return (
      <Notice title={t.webdavSetupTitle} action={setUp}>
        {t.webdavSetupLauncherHint}
      </Notice>
    )
  }
  return (
    <div className="border-rule space-y-2 rounded-md border px-3 py-2">
      <p className="font-mono text-sm wrap-anywhere">{readableAddress(baseUrl)}</p>
      <p className="text-ink-soft text-sm">
        {t.cloudSyncUsernameLabel}: {username}
      </p>
      {allowSelfSigned && <p className="text-ink-soft text-sm">{t.cloudSyncAllowSelfSigned}</p>}
      {lacksFolder && <Notice tone="warning">{t.webdavLacksFolder}</Notice>}
      <div className="flex flex-wrap gap-2">
        {setUp}
        {isInUse && !lacksFolder && (
          <Button onClick={() => setChecking(true)}>{t.webdavProbeButton}</Button>
        )}
        <ForgetButton />
      </div>
      {isChecking && (
        <VaultProbeReportDialog baseUrl={baseUrl} onClose={() => setChecking(false)} />
      )}
    </div>
  )
}

/**
 * Asks first, then forgets the server and tells how it went. It keeps its own busy state, so the
 * other buttons stay usable meanwhile.
 */
function ForgetButton() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function forget() {
    const isWanted = await showConfirm({
      title: t.cloudSyncClearConfirmTitle,
      message: t.cloudSyncClearConfirmMessage,
      variant: 'danger',
      confirmLabel: t.cloudSyncClearButton,
    })
    if (!isWanted) return
    setRunning(true)
    try {
      await forgetServer()
      showGoodNews(t.cloudSyncClearSuccess)
    } catch (failure) {
      // The failure is shown and not thrown on, so the line after the block frees the button in
      // both cases.
      showAlert(`${t.cloudSyncClearFailure}: ${errorText(failure)}`.trim())
    }
    setRunning(false)
  }
  return (
    <Button variant="ghost" busy={isRunning} onClick={forget}>
      {t.cloudSyncClearButton}
    </Button>
  )
}
