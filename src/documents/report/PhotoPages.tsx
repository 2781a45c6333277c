/*
 * Lays out the photos of a job on pages of their own. The photos chosen for embedding are narrowed
 * to those whose image address passes, then paired in their order, and each pair becomes a page
 * section with header and footer. If none is left, no page comes out.
 */
import { use } from 'react'
import { splitPhotosForEmbed } from '../../engine/photoBudget'
import type { Maybe } from '../../engine/types'
import { numberOrZero } from '../../engine/values'
import type { PhotoRecord } from '../../records/types/photo'
import { joinSearchDetails } from '../../utils/joinTexts'
import { sanitizeImageUrl } from '../../utils/sanitizeImageUrl'
import { FooterContext } from '../page/Page'

function Photo({ photo }: { photo: PhotoRecord }) {
  const { compressedDataUrl, originalFilename } = photo
  const rotation = numberOrZero(photo.rotation)
  const caption = photo.caption?.trim()
  // A quarter turn swaps width and height. 90, 270 and -90 leave a remainder and count as
  // sideways; 0 and 180 don't.
  const isSideways = rotation % 180 !== 0
  return (
    <figure className="photo">
      <div className="photo-box">
        <img
          className={isSideways ? 'is-sideways' : undefined}
          style={rotation ? { rotate: `${rotation}deg` } : undefined}
          src={compressedDataUrl}
          alt={caption || originalFilename}
        />
      </div>
      {caption && <figcaption>{caption}</figcaption>}
    </figure>
  )
}

type PhotoPagesProps = {
  photos: Maybe<readonly PhotoRecord[]>
  title: string
  reportNumber?: string
  company?: string
  /** Make and model. */
  vehicle?: string
}

/** Two photos to a page, as many as a document takes; the others travel beside it. */
export function PhotoPages({ photos, title, reportNumber, company, vehicle }: PhotoPagesProps) {
  // These sections don't go through Page, so they fetch the footer from the context themselves.
  const footer = use(FooterContext)
  // Filtering has to come before pairing, or a dropped photo would leave a hole in its pair.
  const printed = splitPhotosForEmbed(photos).embed.filter(({ compressedDataUrl }) =>
    sanitizeImageUrl(compressedDataUrl),
  )
  // Each even index opens a pair: five photos give 0 and 1, 2 and 3, then 4 with undefined. That
  // missing partner becomes an empty photo box.
  const pairs = printed.flatMap((photo, index) =>
    index % 2 === 0 ? [[photo, printed[index + 1]] as const] : [],
  )
  return pairs.map(([first, second]) => (
    <section key={first.id} className="page photo-page">
      <header className="photo-header">
        <b>{joinSearchDetails([reportNumber, company])}</b>
        <h2>{joinSearchDetails([title, vehicle])}</h2>
      </header>
      <Photo photo={first} />
      {second ? <Photo photo={second} /> : <div className="photo" />}
      <div className="sheet-foot">{footer}</div>
    </section>
  ))
}
