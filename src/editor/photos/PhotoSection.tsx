/*
 * Shows the photos of the open job as sortable tiles and offers the ways to add more. The list is
 * read from the open job; files go to ingestPhotoFiles, and a drop goes to movePhoto with the ids
 * of both photos. Camera and phone are opened with the job's session. Local state holds only
 * whether the list is unfolded.
 */
import { closestCenter, DndContext, KeyboardSensor, useSensor } from '@dnd-kit/core'
import {
  rectSortingStrategy,
  SortableContext,
  sortableKeyboardCoordinates,
} from '@dnd-kit/sortable'
import { Camera, ImagePlus, Smartphone } from 'lucide-react'
import { useState } from 'react'
import { photoCameraTarget } from '../../capture/camera/photoCameraTarget'
import { useCameraAvailability } from '../../capture/camera/useCameraAvailability'
import { jobPhoneTarget } from '../../capture/phone/jobPhoneTarget'
import { usePhoneAvailability } from '../../capture/phone/usePhoneAvailability'
import { MAX_PHOTOS_PER_JOB, PHOTO_EMBED_MIN_COUNT } from '../../engine/photoBudget'
import { ingestPhotoFiles } from '../../jobs/attachments/ingestPhotoFiles'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { FileButton } from '../../ui/FileButton'
import { FoldingCard } from '../../ui/FoldingCard'
import { useDragSensors } from '../../ui/useDragSensors'
import { useDragTexts } from '../../ui/useDragTexts'
import { PhotoTile } from './PhotoTile'
import { movePhoto } from './photoChanges'

const PHOTO_PREVIEW_COUNT = 4

/** The photos of the damage, in the order in which they are printed. */
export function PhotoSection() {
  const { t } = useI18n()
  // Undefined is not the same as empty: the add buttons stay disabled until there is a list, even
  // an empty one.
  const attached = useOpenJob((job) => job.attachedPhotos)
  const [isExpanded, setExpanded] = useState(false)
  const sensors = useDragSensors(
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  )
  const photos = attached ?? []
  // Only these tiles can be sorted. With 7 photos and the list folded, a drag moves among the
  // first 4, and the other 3 have to be unfolded first.
  const shown = isExpanded ? photos : photos.slice(0, PHOTO_PREVIEW_COUNT)
  // Takes the same ids in the same order as the tiles on screen, so the spoken texts fit what can
  // be dragged.
  const dragTexts = useDragTexts(shown.map(({ id }) => id))
  // Negative below four photos, which is why the button asks for more than 0. It counts what
  // folding hides, so it stays the same when unfolded and the button remains to fold the list
  // again.
  const hiddenCount = photos.length - PHOTO_PREVIEW_COUNT
  // Five photos hide one and take the singular text; seven hide three and take the one with the
  // count.
  const showMore = hiddenCount === 1 ? t.photoShowOneMore : t.photoShowMore
  // An entry that still carries its file counts as being compressed. With 2 of 5 waiting, the
  // status line reads 3 / 5; at 0 it gives way to the note.
  const waiting = photos.filter(({ file }) => file).length
  return (
    <FoldingCard
      title={t.photoTitle}
      detail={waiting > 0 && t.photoCompressing}
      badge={
        <span className="text-ink-soft font-normal tabular-nums">
          {photos.length}/{MAX_PHOTOS_PER_JOB}
        </span>
      }
    >
      <div className="grid gap-3">
        {photos.length < MAX_PHOTOS_PER_JOB && <AddButtons isReady={attached !== undefined} />}
        {photos.length > PHOTO_EMBED_MIN_COUNT && (
          <p className="text-ink-soft text-xs">{t.photoPdfCapHint}</p>
        )}
        {photos.length > 0 && (
          <DndContext
            sensors={sensors}
            accessibility={dragTexts}
            collisionDetection={closestCenter}
            onDragEnd={({ active, over }) => over && movePhoto(`${active.id}`, `${over.id}`)}
          >
            <SortableContext items={shown} strategy={rectSortingStrategy}>
              <ul className="grid grid-cols-2 gap-2 sm:max-lg:grid-cols-4">
                {shown.map((photo) => (
                  <PhotoTile key={photo.id} photo={photo} reorderEnabled={photos.length > 1} />
                ))}
              </ul>
            </SortableContext>
          </DndContext>
        )}
        {hiddenCount > 0 && (
          <Button
            variant="ghost"
            size="sm"
            aria-expanded={isExpanded}
            onClick={() => setExpanded(!isExpanded)}
          >
            {isExpanded ? t.photoShowLess : showMore.replace('{count}', `${hiddenCount}`)}
          </Button>
        )}
        {photos.length > 0 && (
          <p role="status" className="text-ink-soft text-xs">
            {waiting > 0
              ? `${t.photoCompressing} ${photos.length - waiting} / ${photos.length}`
              : t.photoExifNote}
          </p>
        )}
      </div>
    </FoldingCard>
  )
}

/** In the hall the camera comes first. */
function AddButtons({ isReady }: { isReady: boolean }) {
  const { t } = useI18n()
  const session = useOpenJob((job) => job.session)
  // Without a camera the app can open itself, a file button with capture takes its place, which
  // asks the device for its own camera. It is hidden where the pointer isn't coarse.
  const { hasCamera } = useCameraAvailability()
  const hasPhone = usePhoneAvailability()
  // Shared by both file buttons. The capture button sets its className after the spread, which
  // replaces this one, so it has to repeat flex-1.
  const button = {
    accept: 'image/*',
    disabled: !isReady,
    className: 'flex-1',
    onFiles: (files: File[]) => ingestPhotoFiles(files),
  }
  return (
    <div className="flex flex-wrap gap-2">
      {hasPhone && (
        <Button
          icon={Smartphone}
          disabled={!isReady}
          className="flex-1"
          onClick={() => jobPhoneTarget.open({ session })}
        >
          {t.photoCompanionButton}
        </Button>
      )}
      {hasCamera ? (
        <Button
          icon={Camera}
          disabled={!isReady}
          className="flex-1"
          onClick={() => photoCameraTarget.open({ session })}
        >
          {t.cameraCapture}
        </Button>
      ) : (
        <FileButton {...button} capture icon={Camera} className="not-coarse:hidden flex-1">
          {t.cameraCapture}
        </FileButton>
      )}
      <FileButton {...button} multiple icon={ImagePlus}>
        {t.chooseFiles}
      </FileButton>
    </div>
  )
}
