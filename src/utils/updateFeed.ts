/** Where the maker keeps the files that name the newest release, chosen when the application is built. */
const FEED_FOLDER: string = import.meta.env.VITE_UPDATE_FEED_URL ?? ''

/** Empty in a build that asks nobody. */
export const feedAddress = (file: 'latest-android.json' | 'latest-desktop.json') =>
  FEED_FOLDER && new URL(file, FEED_FOLDER).href
