type WatermarkProps = { text: string; isDraft?: boolean }

/** Across every page of the document, and so faint that all stays readable. */
export const Watermark = ({ text, isDraft }: WatermarkProps) => (
  <div className={isDraft ? 'watermark watermark-draft' : 'watermark'}>
    <span>{text}</span>
  </div>
)
