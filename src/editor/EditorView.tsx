import { useOpenJob } from '../state/openJob'
import { FoldingCards, useIsFolded } from '../ui/FoldingCard'
import { KeysHelp } from '../ui/KeysHelp'
import { Attachments } from './Attachments'
import { CustomerCard } from './customer/CustomerCard'
import { OneOffCustomerEntry } from './customer/OneOffCustomerDialog'
import { EstimateEditorSwitch } from './EstimateEditorSwitch'
import { listEditorKeys } from './editorKeys'
import { JobNotice } from './JobNotice'
import { JobCard, PrincipalOnTop } from './job/JobCard'
import { useJobTitle } from './job/useJobTitle'
import { SkipLink } from './SkipLink'
import { tellUnreadEntries } from './tellUnreadEntries'
import { TechnicianCard } from './vehicle/TechnicianCard'
import { VehicleCard } from './vehicle/VehicleCard'

/** Whose car it is and what it is at the left, the damage beside it. */
export function EditorView() {
  const session = useOpenJob((job) => job.session)
  const isFolded = useIsFolded()
  return (
    // Nothing half typed or folded open is left over when another job is opened.
    <main
      key={session}
      ref={tellUnreadEntries}
      className="mx-auto grid max-w-7xl gap-4 sm:p-4 lg:grid-cols-[18rem_1fr]"
    >
      <h1 className="sr-only">{useJobTitle()}</h1>
      <JobNotice />
      <div className="grid min-w-0 content-start gap-4">
        <SkipLink to="damage" />
        <FoldingCards>
          <PrincipalOnTop />
          <JobCard />
          <CustomerCard />
          <VehicleCard />
          <TechnicianCard />
          {/* On a small screen they stand with the note, below the damage. */}
          {!isFolded && <Attachments />}
        </FoldingCards>
        <OneOffCustomerEntry />
        <KeysHelp listKeys={listEditorKeys} />
      </div>
      <div className="grid min-w-0 content-start gap-4">
        <SkipLink to="total" />
        {!isFolded && <SkipLink to="vehicle" />}
        <EstimateEditorSwitch />
      </div>
    </main>
  )
}
