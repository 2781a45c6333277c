/*
 * Offers to pass the job file on screen to another company profile on this computer. The profiles
 * come from the host, the file from the head of the shared queue in receivedFiles. A click starts
 * the chosen profile with the path of the file and, once that has succeeded, takes the file off
 * the queue here. The parent is told when a launch begins and when it ends.
 */
import { useState } from 'react'
import { launchCompanyProfile, listCompanyProfiles } from '../../host/companyProfiles'
import { useI18n } from '../../locales/LocaleProvider'
import type { CompanyProfile } from '../../records/types/companyProfile'
import { useSettings } from '../../storage/stores/settings'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { useRead } from '../../utils/useRead'
import { shownFile } from './receivedFiles'

type Props = {
  tone: 'info' | 'warning'
  hint: string
  /** Meanwhile nothing else may be done with the file. */
  onLaunching: (isLaunching: boolean) => void
}

/** Where several businesses work on this computer, the operating system opens a file in any of them. */
export function OtherCompanies({ tone, hint, onLaunching }: Props) {
  const { t } = useI18n()
  const company = useSettings((settings) => settings.company)
  const file = shownFile.use()
  // Only a file with a path can be handed on. One dropped on the window is received as a blob and
  // a name, so nothing is offered for it.
  const sourcePath = file && 'sourcePath' in file ? file.sourcePath : undefined
  const [profiles = []] = useRead(listCompanyProfiles)
  const [launching, setLaunching] = useState<string>()
  const [hasFailed, setFailed] = useState(false)
  const current = profiles.find(({ isCurrent }) => isCurrent)
  // Stands below the hooks, since React needs the same hooks on each render. Until the profiles
  // are read the list is empty, and nothing shows.
  if (!sourcePath || !current || profiles.length < 2) return null

  const nameOf = ({ slug, label }: CompanyProfile) =>
    !label || (!slug && label === 'Zelvano') ? t.mehrereBetriebeDefaultLabel : label

  async function launch(slug: string) {
    setLaunching(slug)
    onLaunching(true)
    setFailed(false)
    try {
      await launchCompanyProfile(slug, sourcePath)
      // Reached only if the launch succeeded. After a failure the file stays on screen for another
      // try.
      shownFile.close()
    } catch {
      setFailed(true)
    } finally {
      // Also after a failure, or the button would stay busy and the parent blocked.
      setLaunching(undefined)
      onLaunching(false)
    }
  }

  return (
    <Notice tone={tone} title={t.mehrereBetriebeOpenFileTitle}>
      <p>{hint}</p>
      <p className="my-2 flex flex-wrap items-center gap-2">
        {company || nameOf(current)}
        <Badge>{t.mehrereBetriebeCurrentBadge}</Badge>
      </p>
      <div className="flex flex-wrap gap-2">
        {profiles
          .filter(({ isCurrent }) => !isCurrent)
          .map((profile) => (
            <Button
              key={profile.slug}
              size="sm"
              busy={launching === profile.slug}
              onClick={() => void launch(profile.slug)}
            >
              {fillPlaceholders(t.mehrereBetriebeOpenFileAction, { label: nameOf(profile) })}
            </Button>
          ))}
      </div>
      {hasFailed && <p className="mt-2 font-medium">{t.mehrereBetriebeOpenFileError}</p>}
    </Notice>
  )
}
