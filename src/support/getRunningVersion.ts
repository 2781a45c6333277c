import { getHostBridge } from '../host/detect'
import { APP_BUILD_VERSION } from '../utils/version'

/** The desktop host can be newer than its page was built. */
export const getRunningVersion = () => getHostBridge()?.appVersion || APP_BUILD_VERSION
