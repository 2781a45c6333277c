/*
 * Shows the shots as a row of thumbnails that scrolls sideways, each with a button to remove it.
 * The list belongs to the parent, which has to take the file out when onRemove is called.
 */
import { X } from 'lucide-react'
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'

/**
 * File names serve as keys in the list, so they must differ from shot to shot.
 */
type Props = { shots: readonly File[]; onRemove: (shot: File) => void }

/** What was taken so far, the newest in sight. */
export function ShotStrip({ shots, onRemove }: Props) {
  const { t } = useI18n()
  return (
    <ul className="flex shrink-0 gap-2 overflow-x-auto px-4 py-2">
      {shots.map((shot, index) => (
        <li
          key={shot.name}
          ref={(item) => {
            // This callback is new with each render, so React calls it again each time, also after
            // a removal. It gets null when detached.
            if (index === shots.length - 1) item?.scrollIntoView({ inline: 'end' })
          }}
          className="relative shrink-0"
        >
          <Thumbnail file={shot} alt={`${index + 1}`} />
          <button
            type="button"
            title={t.photoRemove}
            aria-label={`${t.photoRemove} ${index + 1}`}
            onClick={() => onRemove(shot)}
            className="coarse:size-9 absolute top-0.5 right-0.5 grid size-6 place-items-center rounded-full bg-black/70"
          >
            <X aria-hidden className="size-4" />
          </button>
        </li>
      ))}
    </ul>
  )
}

function Thumbnail({ file, alt }: { file: File; alt: string }) {
  const [url, setUrl] = useState<string>()
  // An object URL keeps its file in memory until it is revoked, so each one is given back when the
  // file changes or the thumbnail goes.
  useEffect(() => {
    const created = URL.createObjectURL(file)
    setUrl(created)
    return () => URL.revokeObjectURL(created)
  }, [file])
  return <img src={url} alt={alt} className="h-16 w-24 rounded-md bg-white/10 object-cover" />
}
