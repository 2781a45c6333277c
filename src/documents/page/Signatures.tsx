import type { AppSettings } from '../../records/types/settings'
import type { OperatorSignature, SignatureType } from '../../records/types/stamp'
import { sanitizeInlineImage } from '../../utils/sanitizeImageUrl'
import SCRIPT_FONT_CSS from './scriptFont.css?inline'

export type Signer = {
  /** Whose signature it is. */
  caption: string
  place?: string | undefined
  day: string
  /** A drawing as a data URL, or a typed name. */
  signature?: string | undefined
  signatureType?: SignatureType | undefined
  signedBy?: string | undefined
}

/** The workshop, where it signed the paper too. */
export function getWorkshopSigner(
  { operatorSignature, operatorSignatureType, operatorSignedBy }: OperatorSignature,
  { city, company }: AppSettings,
  paper: Pick<Signer, 'caption' | 'day'>,
): Signer[] {
  if (!operatorSignature?.trim() || !operatorSignatureType) return []
  return [
    {
      ...paper,
      place: city,
      signature: operatorSignature,
      signatureType: operatorSignatureType,
      signedBy: operatorSignedBy || company,
    },
  ]
}

/** An image from the web would tell its owner of every print. */
function Signed({ signature, signatureType }: Signer) {
  if (signatureType === 'typed') return <span className="script">{signature}</span>
  const image = signatureType === 'canvas' && sanitizeInlineImage(signature)
  return image && <img src={image} alt="" />
}

/** One or two, side by side. Without a signature the line stays free for a pen. */
export const Signatures = ({ signers }: { signers: readonly Signer[] }) => (
  <div className="signatures">
    {signers.some(({ signatureType }) => signatureType === 'typed') && (
      <style>{SCRIPT_FONT_CSS}</style>
    )}
    {signers.map((signer) => (
      <div key={signer.caption}>
        <p>{[signer.place, signer.day].filter(Boolean).join(', ')}</p>
        <div className="signed">
          <Signed {...signer} />
        </div>
        <b>{signer.signedBy}</b>
        <p>{signer.caption}</p>
      </div>
    ))}
  </div>
)
