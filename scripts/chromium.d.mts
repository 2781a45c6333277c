export function findChromium(env?: NodeJS.ProcessEnv): string | null
export function installDebianPackages(...packages: string[]): boolean
export function ensureChromium(): string | null
export const CHROMIUM_MISSING: string
export const SMALL_CHROMIUM: string
