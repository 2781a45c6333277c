/** An address instead of a picture would tell its owner who prints the job, and when. */
export function withoutRemoteLogo(branding: { logoDataUrl?: string | undefined } | undefined) {
  if (branding && !branding.logoDataUrl?.startsWith('data:image/')) delete branding.logoDataUrl
}
