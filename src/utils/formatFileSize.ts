const KB = 1024
const MB = KB * KB
const GB = KB * MB

/** `digits` are those of kilobytes. */
export function formatFileSize(bytes: number, digits = 0) {
  if (bytes < KB) return `${bytes} B`
  if (bytes < MB) return `${(bytes / KB).toFixed(digits)} KB`
  return bytes < GB ? `${(bytes / MB).toFixed(1)} MB` : `${(bytes / GB).toFixed(2)} GB`
}
