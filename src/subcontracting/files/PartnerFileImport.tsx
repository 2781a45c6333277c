/*
 * Explains an opened partner file and takes it over on confirmation. The file is first held
 * against the records here, which yields the affected job, the changes and any doubt about the
 * sender; these feed the notices, the summary and the button. Until the records were read there is
 * no button, and the summary rests on the file. The impact on an invoice arrives later through an
 * effect, and the terms of a forward come from their own hook. On confirmation, run hands the
 * checked file with those terms and doubts to takeOverPartnerFile.
 */
import { useEffect, useMemo, useState } from 'react'
import { JobFileFrame } from '../../jobFiles/opening/JobFileFrame'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { tellChange } from '../../jobs/partnerFiles/tellChange'
import { useI18n } from '../../locales/LocaleProvider'
import { codeOf } from '../../records/jobFiles/subImportError'
import { CorrectionInvoice } from '../corrections/CorrectionInvoice'
import { CompletionSummary } from './CompletionSummary'
import { FileSummary } from './FileSummary'
import { ForwardTermsCard } from './ForwardTermsCard'
import { getCompanyHint, getConfirmLabel, getTitle } from './fileTexts'
import { type Affected, findAffected, hasLocalEdits, isOutdated } from './findAffected'
import {
  MissingPhotos,
  MissingShare,
  Outcome,
  SenderWarning,
  VersionWarnings,
} from './ImportNotices'
import { explainImportFailure } from './importFailure'
import { KindCard } from './KindCard'
import type { CorrectionInvoiceImpact, PartnerFileHandlers } from './partnerHandlers'
import { findReportedChanges } from './reportedChanges'
import { takeOverPartnerFile } from './takeOverPartnerFile'
import { findUnprovenSender } from './unprovenSender'
import { useFileLists } from './useFileLists'
import { useForwardTerms } from './useForwardTerms'

type Props = {
  file: PartnerFile
  /** The key that opened the file. */
  openedBy: string | undefined
  handlers: PartnerFileHandlers
}

/** They can never be taken over here, whatever the user does first. */
const FINAL_OBSTACLES = ['SELF', 'SUB_FORWARD_OWN', 'SUB_FORWARD_NUMBER_CONFLICT']

/** A report is not believed that it changes nothing. */
function checkReport(file: PartnerFile, { target, assignment }: Affected) {
  // The comparison needs the job, its target and the assignment; if one is missing, the file is
  // returned unchanged. Spreading job back in tells the type checker that it is present.
  const { job } = file
  return job && target && assignment
    ? tellChange({ ...file, job }, { job: target, assignment })
    : file
}

/** What follows for this business; nothing until its records were read. */
function useConsequences({ file, openedBy }: Props) {
  const lists = useFileLists()
  // Keeps affected the same object while its inputs stay the same. The effect in useInvoiceImpact
  // depends on it: a new object on every render would restart the request each time, and its
  // answer would cause the next render.
  return useMemo(() => {
    if (!lists) return undefined
    const affected = findAffected(file, lists)
    return {
      checked: checkReport(file, affected),
      affected,
      changes: findReportedChanges(file, affected),
      hasEdits: hasLocalEdits(file, affected),
      unproven: findUnprovenSender(file, openedBy, affected, lists),
    }
  }, [file, openedBy, lists])
}

/**
 * Asks only for a correction whose target is on an invoice. Otherwise the impact stays undefined.
 */
function useInvoiceImpact({ file, handlers }: Props, affected: Affected | undefined) {
  const [impact, setImpact] = useState<CorrectionInvoiceImpact>()
  const { assessCorrectionInvoice } = handlers
  // Other jobs on the same bill count too.
  useEffect(() => {
    const target = file.kind === 'correction' ? affected?.target : undefined
    // The cleanup sets this to false when the inputs change or the view closes, so a slow answer
    // for an earlier file can't overwrite a newer one.
    let isNewest = true
    // Clears the previous result at once; the button's label and the invoice card would otherwise
    // still speak of it while the next answer is pending.
    setImpact(undefined)
    if (target?.invoiceId) {
      // Without a handler the optional call skips the rest of the chain too. A failed request
      // leaves the impact undefined.
      assessCorrectionInvoice?.(file, target).then(
        (next) => isNewest && setImpact(next),
        () => undefined,
      )
    }
    return () => {
      isNewest = false
    }
  }, [file, affected, assessCorrectionInvoice])
  return impact
}

/** Explains the file of a partner before anything happens, and takes it over. */
export function PartnerFileImport(props: Props) {
  const { openedBy, handlers } = props
  const { t } = useI18n()
  const found = useConsequences(props)
  // The checked file is used for display and takeover once it exists. The effect for the invoice
  // keeps to the file from the props.
  const file = found?.checked ?? props.file
  const { affected, changes, hasEdits = false, unproven } = found ?? {}
  const impact = useInvoiceImpact(props, affected)
  const forward = useForwardTerms(file, handlers, affected)
  const [failedCode, setFailedCode] = useState<string>()

  const label = getConfirmLabel(file, impact, t)
  async function run() {
    setFailedCode(undefined)
    try {
      const { terms } = forward
      const order = { handlers, openedBy, terms, unproven, confirmLabel: label }
      // The await matters: without it a rejected takeover would leave this block before the catch
      // could see it.
      return await takeOverPartnerFile(file, order)
    } catch (failure) {
      // The code is kept before the failure becomes an explanation, because the company hint is
      // chosen by code. Throwing again tells the caller of run that it failed.
      setFailedCode(codeOf(failure))
      throw explainImportFailure(failure, t)
    }
  }

  const { obstacle } = affected ?? {}
  // Only the final obstacles take the button away. With any other the button stays, and Outcome
  // tells what is in the way.
  const isImportable = affected && !FINAL_OBSTACLES.includes(obstacle?.code ?? '')
  // Without a job it says all that will happen.
  const kindCard = <KindCard file={file} />
  const isUnready = file.kind === 'forward' && !forward.terms
  // One of these reasons is enough. Being risky is passed on separately and doesn't disable the
  // button; only missing terms of a forward do that.
  const isRisky =
    hasEdits ||
    unproven !== undefined ||
    changes?.losesWork ||
    (affected !== undefined && isOutdated(file, affected))
  return (
    <JobFileFrame
      title={getTitle(file, t)}
      companyHint={getCompanyHint(obstacle?.code ?? failedCode, t)}
      confirm={isImportable ? { label, run, disabled: isUnready, isRisky } : undefined}
    >
      {unproven && <SenderWarning partner={unproven} />}
      {affected && (
        <Outcome file={file} affected={affected} changes={changes} hasLocalEdits={hasEdits} />
      )}
      {!file.job && kindCard}
      <FileSummary
        file={file}
        forwardTerms={forward.terms}
        // For that, the terms of the new order don't hold.
        affected={affected?.isOfPaidOrder ? undefined : affected}
      />
      <CorrectionInvoice impact={impact} />
      <CompletionSummary file={file} changes={changes} />
      {file.job && kindCard}
      {isImportable && <ForwardTermsCard file={file} forward={forward} />}
      <MissingShare file={file} />
      <MissingPhotos file={file} />
      <VersionWarnings file={file} />
    </JobFileFrame>
  )
}
