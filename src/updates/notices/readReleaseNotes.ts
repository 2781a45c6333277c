/** Release notes are often written in Markdown; nobody needs to see its marks. */
export const readReleaseNotes = (notes: string) =>
  notes
    .replaceAll('\r\n', '\n')
    .replace(/^#+\s+/gm, '')
    .replace(/^[-*]\s+/gm, '– ')
    .replace(/\*\*(.+?)\*\*/g, '$1')
    .trim()
