import { DocumentsPanel } from './documents/DocumentsPanel'
import { PhotoSection } from './photos/PhotoSection'

/** What is kept with the job, each as one of its sheets. */
export function Attachments() {
  return (
    <>
      <DocumentsPanel />
      <PhotoSection />
    </>
  )
}
