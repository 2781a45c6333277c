const KB = 1024
const MB = KB * KB

export function formatFileSize(bytes: number) {
  if (bytes < KB) return `${bytes} B`
  return bytes < MB ? `${(bytes / KB).toFixed(0)} KB` : `${(bytes / MB).toFixed(1)} MB`
}
