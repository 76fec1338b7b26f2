/** The page shows it by itself, before any code of the app has come. */
export const hideStartPicture = () => document.getElementById('start')?.remove()
