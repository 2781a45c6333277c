/*
 * Leads through three steps in one dialog: enter a server, open a folder on it, look at the report
 * and take the folder. A step moves on after its call to connectServer's functions has resolved,
 * so a rejected call leaves the step where it was. The first connection yields the former server,
 * which closing hands to leaveServer; a folder that was taken closes the wizard without that.
 */
import { useState } from 'react'
import type { WebDavServer } from '../../host/workFolder/webDav/webDavPlugin'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import {
  connectServer,
  type FormerServer,
  leaveServer,
  returnToServer,
  showServerFolder,
  takeServerFolder,
} from './connectServer'
import { FolderReport } from './FolderReport'
import { toServerAddress } from './joinWebDavUrl'
import { ServerFields } from './ServerFields'
import { useWebDavServer } from './useWebDavServer'
import { WebDavFolderPicker } from './WebDavFolderPicker'
import { WizardSteps } from './WizardSteps'
import { webDavWizard } from './webDavWizard'

/** Whoever comes back mostly has a new password, and types only that. */
function recallServer(): WebDavServer {
  // Read once, without subscribing, so later changes in the store don't overwrite what is being
  // typed.
  const { baseUrl, username, allowSelfSigned } = useWebDavServer.getState()
  return { baseUrl, username, allowSelfSigned, password: '' }
}

type Step = 'server' | 'folder' | 'report'

/** Server, folder, and a look at what lies there. Only then the phone begins to read and write. */
export function WebDavSetupWizard() {
  const { t } = useI18n()
  const [step, setStep] = useState<Step>('server')
  const [typed, setTyped] = useState(recallServer)
  /** What the phone knew before the first connection of this wizard. */
  const [former, setFormer] = useState<FormerServer>()
  const [path, setPath] = useState('')
  const [baseUrl, setBaseUrl] = useState('')
  const [isUsable, setUsable] = useState(false)
  const server = {
    ...typed,
    baseUrl: toServerAddress(typed.baseUrl),
    username: typed.username.trim(),
  }

  async function connect() {
    const before = await connectServer(server)
    // Whoever goes back and connects again keeps the first answer; the second would describe what
    // this wizard itself had set up.
    setFormer(former ?? before)
    // A path opened on the server before may not exist on this one.
    setPath('')
    setStep('folder')
  }
  async function show() {
    setBaseUrl(await showServerFolder(server, path))
    // The report of a folder seen earlier must not enable the button; FolderReport sets this again
    // once its own write test has passed.
    setUsable(false)
    setStep('report')
  }
  async function returnToFolders() {
    await returnToServer(server)
    setStep('folder')
  }
  async function take() {
    // False means the folder wasn't taken. The picker then opens where it was, since `path` is
    // kept.
    if (await takeServerFolder(baseUrl, { isWanted: true })) webDavWizard.close()
    else await returnToFolders()
  }
  function close() {
    webDavWizard.close()
    // Without a successful connection there is nothing to give back. The dialog doesn't wait for
    // the rest.
    if (former) void leaveServer(server, former)
  }

  const isComplete = Boolean(server.baseUrl && server.username && server.password)
  // The order of the keys has to match the labels given to WizardSteps, because the position of
  // the step is looked up in it: 'folder' gives 1.
  const steps = {
    server: {
      submit: connect,
      label: t.webdavSetupStep1Confirm,
      isReady: isComplete,
      back: undefined,
      hint: t.webdavSetupStep1Hint,
    },
    folder: {
      submit: show,
      label: t.webdavFolderPickerSelect,
      isReady: true,
      back: () => setStep('server'),
      hint: t.webdavSetupStep2Hint,
    },
    report: {
      submit: take,
      label: t.webdavFullScanButton,
      isReady: isUsable,
      back: () => void returnToFolders(),
      hint: t.webdavFullScanHint,
    },
  }
  const { submit, label, isReady, back, hint } = steps[step]
  return (
    <Dialog
      title={t.webdavSetupTitle}
      onClose={close}
      onSubmit={submit}
      footer={
        <>
          {back ? (
            <Button onClick={back}>{t.zurueck}</Button>
          ) : (
            <Button onClick={close}>{t.abbrechen}</Button>
          )}
          <Button variant="primary" type="submit" disabled={!isReady}>
            {label}
          </Button>
        </>
      }
    >
      <WizardSteps
        labels={[t.webdavSetupStep1Title, t.webdavSetupStep2Title, t.webdavSetupStep3Title]}
        current={Object.keys(steps).indexOf(step)}
      />
      <p className="text-ink-soft my-4">{hint}</p>
      {step === 'server' && <ServerFields server={typed} onChange={setTyped} />}
      {step === 'folder' && <WebDavFolderPicker path={path} onOpen={setPath} />}
      {step === 'report' && <FolderReport baseUrl={baseUrl} onReport={setUsable} />}
    </Dialog>
  )
}
