/*
 * Lists the company profiles of this computer and lets the user add, open and remove them through
 * the host. Each of these actions runs through attempt, which clears the last error and shows one
 * general message if the action rejects. After adding or removing, the list is read again from the
 * host instead of being changed here.
 */
import { useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import {
  createCompanyProfile,
  launchCompanyProfile,
  listCompanyProfiles,
  removeCompanyProfile,
} from '../../host/companyProfiles'
import { useI18n } from '../../locales/LocaleProvider'
import type { CompanyProfile } from '../../records/types/companyProfile'
import { useSettings } from '../../storage/stores/settings'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import { AddRow } from '../fields/AddRow'
import { CompanyRow } from './CompanyRow'

const LONGEST_NAME = 80

/** Several businesses on one computer, each in a window of its own. */
export function CompaniesCard() {
  const { t } = useI18n()
  const company = useSettings((settings) => settings.company)
  const [profiles = [], setProfiles] = useRead(listCompanyProfiles)
  const [opening, setOpening] = useState<string>()
  const [hasFailed, setFailed] = useState(false)

  const load = () => listCompanyProfiles().then(setProfiles)

  // The current company goes by the name in the settings, so a new name shows at once. The others
  // go by their label, and an empty one falls back to the default text.
  const nameOf = ({ label, isCurrent }: CompanyProfile) =>
    (isCurrent && company) || label || t.mehrereBetriebeDefaultLabel

  // A rejected action ends here, so open still clears its busy mark after a failed launch.
  async function attempt(action: () => Promise<unknown>) {
    setFailed(false)
    await action().catch(() => setFailed(true))
  }

  async function open(slug: string) {
    setOpening(slug)
    await attempt(() => launchCompanyProfile(slug))
    setOpening(undefined)
  }

  // The list is read before the launch, so that the new company already has its row if opening it
  // fails. If creating it fails, neither of the two runs.
  const add = (name: string) =>
    attempt(async () => {
      const slug = await createCompanyProfile(name)
      await load()
      await open(slug)
    })

  async function remove(profile: CompanyProfile) {
    // The question comes before attempt, so a refusal leaves the list and an earlier error as they
    // are.
    const isWanted = await showConfirm({
      variant: 'warning',
      title: t.mehrereBetriebeRemove,
      message: fillPlaceholders(t.mehrereBetriebeRemoveConfirm, { label: nameOf(profile) }),
      confirmLabel: t.mehrereBetriebeRemove,
    })
    if (isWanted) await attempt(() => removeCompanyProfile(profile.slug).then(load))
  }

  return (
    <div className="space-y-3">
      <p>{t.mehrereBetriebeDescription}</p>
      <Notice tone="warning">{t.mehrereBetriebeDifferentFolderWarning}</Notice>
      <ul className="border-rule divide-rule divide-y rounded-md border empty:hidden">
        {profiles.map((profile) => (
          <CompanyRow
            key={profile.slug}
            profile={profile}
            name={nameOf(profile)}
            isOpening={opening === profile.slug}
            onOpen={() => open(profile.slug)}
            onRemove={() => remove(profile)}
          />
        ))}
      </ul>
      {hasFailed && <Notice tone="error">{t.mehrereBetriebeErrGeneric}</Notice>}
      <AddRow
        placeholder={t.mehrereBetriebeNew}
        buttonLabel={t.documentsAdd}
        maxLength={LONGEST_NAME}
        onAdd={add}
      />
    </div>
  )
}
