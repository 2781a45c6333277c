/**
 * Of whoever makes the releases and support scripts of this build: base64 of the key in SPKI form.
 * Without one, neither is ever accepted.
 */
export const SIGNATURE_PUBLIC_KEY: string = import.meta.env.VITE_SIGNATURE_PUBLIC_KEY ?? ''
