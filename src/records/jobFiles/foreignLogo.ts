/**
 * The size of these is known before anybody draws them. A drawing made of commands can take any amount of
 * memory, and an address would tell its owner who prints the job, and when.
 */
export const isSafeImage = (url = '') => /^data:image\/(png|jpe?g|gif|webp);base64,/i.test(url)

export function keepOnlySafeLogo(branding: { logoDataUrl?: string | undefined } | undefined) {
  if (branding && !isSafeImage(branding.logoDataUrl)) delete branding.logoDataUrl
}
