import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { OtherCompanies } from './OtherCompanies'
import { shownFile } from './receivedFiles'

type Props = {
  title: string
  /** The next step. It ends with the file, unless it throws what to tell the user. */
  confirm?: { label: string; run: () => Promise<unknown>; disabled?: boolean } | undefined
  /** The file may be meant for another business on this computer, which has the key to it. */
  isLocked?: boolean
  children: ReactNode
}

/** Around all that is shown of a job file. */
export function JobFileFrame({ title, confirm, isLocked = false, children }: Props) {
  const { t } = useI18n()
  const file = shownFile.use()
  const submit = async () => {
    await confirm?.run()
    if (!isLocked) shownFile.close()
  }
  return (
    <Dialog
      title={title}
      onClose={shownFile.close}
      onSubmit={confirm && submit}
      footer={
        <>
          <Button onClick={shownFile.close}>{confirm ? t.cancel : t.schliessen}</Button>
          {confirm && (
            <Button variant="primary" type="submit" disabled={confirm.disabled}>
              {confirm.label}
            </Button>
          )}
        </>
      }
    >
      <div className="grid gap-4">
        <p className="text-ink-soft -mt-2 wrap-anywhere">{file?.filename}</p>
        {isLocked && <OtherCompanies tone="warning" hint={t.mehrereBetriebeOpenFileWrongKeyHint} />}
        {children}
        {!isLocked && <OtherCompanies tone="info" hint={t.mehrereBetriebeOpenFileHint} />}
      </div>
    </Dialog>
  )
}
