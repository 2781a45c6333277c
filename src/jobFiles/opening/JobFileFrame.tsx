import { type ReactNode, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { OtherCompanies } from './OtherCompanies'
import { shownFile } from './receivedFiles'

type Props = {
  title: string
  /**
   * The next step. It ends with the file, unless it throws what to tell the user, or gives false where
   * he has stopped it.
   */
  confirm?:
    | {
        label: string
        run: () => Promise<unknown>
        disabled?: boolean
        /** Something can be lost by it: Enter leaves all as it is. */
        isRisky?: boolean
      }
    | undefined
  /** Why the file may be meant for another business on this computer. */
  companyHint?: string | undefined
  /** What is known of the file: nothing, that it needs a key, or all. */
  state?: 'unread' | 'locked' | 'open'
  children: ReactNode
}

/** Around all that is shown of a job file. */
export function JobFileFrame({ title, confirm, companyHint, state = 'open', children }: Props) {
  const { t } = useI18n()
  const file = shownFile.use()
  const [isLaunching, setLaunching] = useState(false)
  const submit = async () => {
    const isDone = (await confirm?.run()) !== false
    if (isDone && state === 'open') shownFile.close()
  }
  const isRisky = confirm?.isRisky ?? false
  const warning = state === 'locked' ? t.mehrereBetriebeOpenFileWrongKeyHint : companyHint
  return (
    <Dialog
      title={title}
      // A file that can still be used may be gone where it came from.
      closeOnBackdrop={!confirm}
      onClose={shownFile.close}
      onSubmit={confirm && submit}
      busy={isLaunching}
      footer={
        <>
          <Button
            // Drawn anew it takes the focus also where the risk is known only by now.
            key={String(isRisky)}
            autoFocus={isRisky}
            onClick={shownFile.close}
          >
            {confirm ? t.cancel : t.schliessen}
          </Button>
          {confirm && (
            <Button
              variant="primary"
              type="submit"
              // Where a key is missing, its field comes first.
              autoFocus={state === 'open' && !isRisky}
              disabled={confirm.disabled}
              busy={isLaunching ? false : undefined}
            >
              {confirm.label}
            </Button>
          )}
        </>
      }
    >
      <div className="grid gap-4">
        {state !== 'unread' && (
          <p className="text-ink-soft -mt-2 wrap-anywhere">{file?.filename}</p>
        )}
        {warning && <OtherCompanies tone="warning" hint={warning} onLaunching={setLaunching} />}
        {children}
        {state === 'open' && !warning && (
          <OtherCompanies
            tone="info"
            hint={t.mehrereBetriebeOpenFileHint}
            onLaunching={setLaunching}
          />
        )}
      </div>
    </Dialog>
  )
}
