import type { TextTable } from '../../locales/types'
import type { PartValue } from '../../records/merging/mergeCopies'
import type { OpenQuestion } from '../../records/merging/questions'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import type { ToldDifference } from './describeFields'

/** How a photo or document looks: its caption, its turn, its name. These rows stand beside the job. */
const LOOK = /^(photos|documents)\.(.+)\.look$/

export const isAboutAttached = ({ part }: OpenQuestion) => /^(photos|documents)\b/.test(part)

/** Whether somebody would miss the other value. An order of photos is nobody's entry. */
export const isWorthAsking = (question: OpenQuestion) =>
  !isAboutAttached(question) || LOOK.test(question.part)

const fieldOf = (path: string) => path.slice(path.lastIndexOf('.') + 1)

export function describeAttached(
  { part }: OpenQuestion,
  own: PartValue,
  other: PartValue,
  t: TextTable,
): ToldDifference {
  const path = Object.keys(own).find((name) => own[name] !== other[name]) ?? ''
  const write = (value: unknown) => (value ? String(value) : '–')
  const labels: { [field: string]: string } = { caption: t.photoCaption }
  const label = labels[fieldOf(path)] ?? (part.startsWith('photos') ? t.fotos : t.dokumente)
  return { label, own: write(own[path]), other: write(other[path]) }
}

/** Gives the photo or document the look that somebody else had given it. */
export async function changeLook({ id: jobId, part, lost }: OpenQuestion) {
  const [, list, id] = LOOK.exec(part) ?? []
  const { photos, documents } = await estimateRepo.readAttachments(jobId)
  const look = Object.fromEntries(
    Object.entries(lost).map(([path, value]) => [fieldOf(path), value]),
  )
  const photo = list === 'photos' && photos.find((row) => row.id === id)
  if (photo) await estimateRepo.savePhoto({ ...photo, ...look })
  const document = list === 'documents' && documents.find((row) => row.id === id)
  if (document) await estimateRepo.saveDocument({ ...document, ...look })
}
