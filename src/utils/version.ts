import { version } from '../../package.json'

export const APP_BUILD_VERSION = version
export const APP_VERSION_LABEL = `v${version}`
