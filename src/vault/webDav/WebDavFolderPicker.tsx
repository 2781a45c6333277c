/*
 * Walks through the folders of a server, one level at a time. The open path belongs to the caller:
 * a click on a folder or a crumb calls onOpen, and the new path comes back as a prop. The list is
 * keyed by path and attempt, so each move or retry mounts it anew and asks the server again.
 */
import { ChevronRight, Folder, FolderOpen } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { EmptyState } from '../../ui/EmptyState'
import { Notice } from '../../ui/Notice'
import { Spinner } from '../../ui/Spinner'
import { errorText } from '../../utils/errorText'
import { useRead } from '../../utils/useRead'
import { listServerFolders } from './connectServer'

type Props = { path: string; onOpen: (path: string) => void }

/** The folders of a server. The one that is open is the one that is chosen. */
export function WebDavFolderPicker(props: Props) {
  // Part of the key beside the path. A retry leaves the path as it is, so without this number the
  // failed listing would stay on screen.
  const [attempt, setAttempt] = useState(0)
  return (
    <div className="border-rule overflow-hidden rounded-md border">
      <Breadcrumb {...props} />
      <div className="min-h-64">
        <Folders
          key={`${attempt} ${props.path}`}
          {...props}
          onRetry={() => setAttempt(attempt + 1)}
        />
      </div>
    </div>
  )
}

/**
 * Both outcomes become one shape, so a refused request reaches Folders as a value with a reason to
 * show instead of a rejected promise.
 */
const readFolders = (path: string) =>
  listServerFolders(path).then(
    (folders) => ({ folders, failure: undefined }),
    (failure) => ({ folders: [], failure: errorText(failure) }),
  )

function Folders({ path, onOpen, onRetry }: Props & { onRetry: () => void }) {
  const { t } = useI18n()
  const [listing] = useRead(() => readFolders(path))
  if (!listing) {
    return (
      <p role="status" className="text-ink-soft flex items-center gap-2 p-4">
        <Spinner />
        {t.loading}
      </p>
    )
  }
  const { folders, failure } = listing
  // Compared with undefined because an empty message would still be a failure. This check has to
  // come before the one for an empty list: a failure carries an empty `folders` too and would pass
  // for an empty folder.
  if (failure !== undefined) {
    return (
      <Notice
        tone="error"
        className="m-3"
        title={t.cloudSyncTestFailure}
        action={
          <Button size="sm" onClick={onRetry}>
            {t.cameraRetry}
          </Button>
        }
      >
        {failure}
      </Notice>
    )
  }
  if (folders.length === 0)
    return <EmptyState icon={FolderOpen} title={t.webdavFolderPickerEmpty} />
  // The path of the clicked folder becomes the next `path` unchanged, so it has to count from the
  // root of the server, not from the open folder.
  return (
    <ul className="divide-rule divide-y">
      {folders.map((folder) => (
        <li key={folder.path}>
          <button
            type="button"
            onClick={() => onOpen(folder.path)}
            className="hover:bg-quiet min-h-control flex w-full items-center gap-2 px-3 py-1.5 text-left"
          >
            <Folder aria-hidden className="text-ink-soft size-4 shrink-0" />
            <span className="min-w-0 flex-1 wrap-anywhere">{folder.name}</span>
            <ChevronRight aria-hidden className="text-ink-soft size-4 shrink-0" />
          </button>
        </li>
      ))}
    </ul>
  )
}

/** The way back up: each part of the path opens its folder. */
function Breadcrumb({ path, onOpen }: Props) {
  const { t } = useI18n()
  // Splitting '' gives one empty part; the filter drops it, so the root has just its own crumb.
  const segments = path.split('/').filter(Boolean)
  // `a/b` gives three crumbs with the paths '', 'a' and 'a/b'. The last one equals `path` and is
  // marked as the current place, which needs a path without slashes at its ends.
  const crumbs = [
    { name: t.webdavFolderPickerRoot, path: '' },
    ...segments.map((name, index) => ({ name, path: segments.slice(0, index + 1).join('/') })),
  ]
  return (
    <nav className="border-rule bg-quiet flex flex-wrap items-center gap-x-1 border-b px-1 py-1">
      {crumbs.map((crumb, index) => (
        <span key={crumb.path} className="flex min-w-0 items-center gap-1">
          {index > 0 && <ChevronRight aria-hidden className="text-ink-soft size-4 shrink-0" />}
          <Button
            variant="ghost"
            size="sm"
            aria-current={crumb.path === path ? 'location' : undefined}
            onClick={() => onOpen(crumb.path)}
          >
            {crumb.name}
          </Button>
        </span>
      ))}
    </nav>
  )
}
