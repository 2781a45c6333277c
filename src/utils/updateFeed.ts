/** Where the maker keeps the files that name the newest release, chosen when the application is built. */
const FEED_FOLDER: string = import.meta.env.VITE_UPDATE_FEED_URL ?? ''

/** Empty in a build that asks nobody. */
export const feedAddress = (file: 'latest-android.json' | 'latest-desktop.json') =>
  FEED_FOLDER && new URL(file, `${FEED_FOLDER.replace(/\/+$/, '')}/`).href

/** Owner and name of the repository on GitHub whose releases hold the packages for Android. */
export const RELEASE_REPOSITORY: string = import.meta.env.VITE_RELEASE_REPOSITORY ?? ''
