import type { ReleaseNotes } from '../../host/updaterStatus'

/** Whoever reads neither German nor a language of the release gets English, as in the changelog. */
function chooseNotes({ releaseNotes, translatedNotes = {} }: ReleaseNotes, language: string) {
  const translated = translatedNotes[language] ?? translatedNotes.en
  return language === 'de' || !translated ? releaseNotes : translated
}

/** Release notes are often written in Markdown; nobody needs to see its marks. */
export const readReleaseNotes = (notes: ReleaseNotes, language: string) =>
  chooseNotes(notes, language)
    .replaceAll('\r\n', '\n')
    .replace(/^#+\s+/gm, '')
    .replace(/^[-*]\s+/gm, '– ')
    .replace(/\*\*(.+?)\*\*/g, '$1')
    .trim()
