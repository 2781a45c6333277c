/*
 * Draws one photo of the job: the picture, its buttons and its caption box. usePhotoDisplayUrl
 * supplies the address and learns through the image's load and error events whether it is seen or
 * missing; that state decides between picture and missing notice, and how a removal proceeds.
 * Caption, turn and removal go by the photo's id to photoChanges, and the tile keeps no copy of
 * them.
 */
import { useSortable } from '@dnd-kit/sortable'
import { GripVertical, ImageOff, RotateCw, Trash2 } from 'lucide-react'
import { useI18n } from '../../locales/LocaleProvider'
import type { PhotoRecord } from '../../records/types/photo'
import type { Attached } from '../../state/openJob'
import { cx } from '../../ui/cx'
import { IconButton } from '../../ui/IconButton'
import { Spinner } from '../../ui/Spinner'
import { TextBox } from '../../ui/TextBox'
import { removePhoto, removeUnseenPhoto, rotatePhoto, updatePhotoCaption } from './photoChanges'
import { usePhotoDisplayUrl } from './usePhotoDisplayUrl'

/**
 * Limits what is typed. A longer caption already in the record is not cut by the browser, and
 * updatePhotoCaption passes on whatever it gets.
 */
const CAPTION_LENGTH = 80

type Props = { photo: Attached<PhotoRecord>; reorderEnabled: boolean }

export function PhotoTile({ photo, reorderEnabled }: Props) {
  const { t } = useI18n()
  // The empty caption keeps the text box controlled and lets the alt text fall back to the file
  // name. While file is set, the spinner lies over the picture.
  const { id, caption = '', originalFilename = '', rotation = 0, file } = photo
  // The rest, picture, holds onLoad and onError. They must reach the img: onLoad alone sets
  // isSeen, without which a removal asks first once file is gone. A missing picture stays mounted
  // but invisible, so that a later load can clear the notice.
  const { url, isSeen, isMissing, ...picture } = usePhotoDisplayUrl(photo)
  // The whole tile moves, but the listeners sit on the grip alone, so that pressing a button or
  // the caption box starts no drag.
  const { setNodeRef, transform, transition, isDragging, attributes, listeners } = useSortable({
    id,
  })
  // The turn is CSS only. In a frame of 400 by 300 a picture at 90 degrees is laid out 300 wide
  // (3/4) and 400 high (133.34%), which covers 400 by 300 once turned.
  return (
    <li
      ref={setNodeRef}
      style={{
        transform: transform ? `translate(${transform.x}px, ${transform.y}px)` : undefined,
        transition,
      }}
      className={cx('grid min-w-0 gap-1', isDragging && 'relative z-10 opacity-50')}
    >
      <div className="group bg-desk relative grid aspect-4/3 place-items-center overflow-hidden rounded-md">
        {url && (
          <img
            {...picture}
            src={url}
            alt={caption || originalFilename}
            style={{ rotate: `${rotation}deg` }}
            className={cx(
              'absolute object-cover',
              isMissing && 'invisible',
              // A picture on its side fills the frame when its own sides are swapped.
              rotation % 180 === 0 ? 'size-full' : 'h-[133.34%] w-3/4 max-w-none',
            )}
          />
        )}
        {isMissing && (
          <p className="text-ink-soft grid justify-items-center gap-1 text-center text-xs">
            <ImageOff aria-hidden className="size-5" />
            {t.attachmentMissing}
          </p>
        )}
        {file && (
          <span className="bg-sheet/85 absolute right-1 bottom-1 rounded-full p-1">
            <Spinner label={t.photoCompressing} />
          </span>
        )}
        <div className="not-coarse:opacity-0 absolute inset-x-1 top-1 flex gap-1 transition-opacity group-focus-within:opacity-100 group-hover:opacity-100">
          {reorderEnabled && (
            <IconButton
              {...attributes}
              // It comes in English.
              aria-roledescription={undefined}
              {...listeners}
              icon={GripVertical}
              size="sm"
              label={t.photoReorderHint}
              className={cx(ON_PICTURE, 'cursor-grab touch-none')}
            />
          )}
          {!isMissing && (
            <IconButton
              icon={RotateCw}
              size="sm"
              label={t.photoRotate}
              onClick={() => rotatePhoto(id)}
              className={ON_PICTURE}
            />
          )}
          <IconButton
            icon={Trash2}
            size="sm"
            tone="danger"
            label={t.photoRemove}
            onClick={() => (isSeen || file ? removePhoto(id) : removeUnseenPhoto(id))}
            className={cx(ON_PICTURE, 'ml-auto')}
          />
        </div>
      </div>
      <TextBox
        aria-label={t.photoCaption}
        placeholder={t.photoCaptionPlaceholder}
        maxLength={CAPTION_LENGTH}
        value={caption}
        onChange={(event) => updatePhotoCaption(id, event.target.value)}
      />
    </li>
  )
}

const ON_PICTURE = 'reach bg-sheet/85'
