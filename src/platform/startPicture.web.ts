/** A browser has none. */
export const hideStartPicture = () => {}
