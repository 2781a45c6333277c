/*
 * Exports the audit log, checks its chain and lets somebody accept the breaks that the check could
 * not explain. Each action goes through run, which marks it as under way and turns a failure into
 * a toast. The result of the last check is held here and feeds the status, the list of reseals and
 * the list of breaks; before the first check none of them is drawn.
 */
import { Download, ShieldCheck } from 'lucide-react'
import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { useI18n } from '../../../locales/LocaleProvider'
import { auditService } from '../../../storage/audit/auditService'
import type { ChainBreak } from '../../../storage/audit/followChain'
import type { ChainVerification } from '../../../storage/audit/verifyChain'
import { useSettings } from '../../../storage/stores/settings'
import { Button } from '../../../ui/Button'
import { showToast } from '../../../ui/toasts'
import { errorText } from '../../../utils/errorText'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { downloadAuditLog, downloadForensicBundle } from './auditDownloads'
import { ChainBreaks } from './ChainBreaks'
import { ChainStatus } from './ChainStatus'
import { ResealList } from './ResealList'
import { resealChain } from './resealChain'

/** What is under way; of a break it is the id of its event. */
type Work = 'export' | 'check' | 'reseal' | (string & {})

export function AuditCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const [work, setWork] = useState<Work>()
  const [chain, setChain] = useState<ChainVerification>()

  // The failure is caught here, so the line that clears the mark is reached either way and no
  // button stays busy. The callers need no catch of their own.
  async function run(name: Work, action: () => Promise<unknown>, failed = t.exportError) {
    setWork(name)
    try {
      await action()
    } catch (failure) {
      showToast({ text: `${failed}: ${errorText(failure)}`, tone: 'error' })
    }
    setWork(undefined)
  }

  const check = async () => setChain(await auditService.verifyChain())

  // Nothing is written unless the question is accepted. The new check belongs to the same run: the
  // button stays busy until the result with the accepted breaks is there, and the old list does
  // not linger as if nothing had happened.
  async function reseal(breaks: readonly ChainBreak[]) {
    const isAccepted = await showConfirm({
      variant: 'warning',
      title: t.chainSealConfirmTitle,
      message: fillPlaceholders(t.chainSealConfirmMessage, { count: breaks.length }),
      confirmLabel: t.chainSealButton,
    })
    if (isAccepted) await run('reseal', () => resealChain(settings, breaks).then(check))
  }

  // The key of ResealList is the number of entries, so a check that finds more of them starts that
  // list folded again. ChainBreaks gets the mark as it is: a row is busy when the mark equals the
  // id of its event.
  return (
    <div className="space-y-3">
      <p>{t.auditProtokollDesc}</p>
      <div className="flex flex-wrap gap-2">
        <Button
          icon={Download}
          busy={work === 'export'}
          onClick={() => run('export', () => downloadAuditLog(settings.company))}
        >
          {t.auditExport}
        </Button>
        <Button icon={ShieldCheck} busy={work === 'check'} onClick={() => run('check', check)}>
          {t.chainCheckButton}
        </Button>
      </div>
      {chain && (
        <>
          <ChainStatus chain={chain} />
          <ResealList key={chain.totalEntries} events={chain.resealEvents} />
          {chain.unexplainedBreaks.length > 0 && (
            <ChainBreaks
              breaks={chain.unexplainedBreaks}
              isResealing={work === 'reseal'}
              onReseal={reseal}
              exported={work}
              onExport={(id) => run(id, () => downloadForensicBundle(id))}
            />
          )}
        </>
      )}
    </div>
  )
}
