/**
 * The browser's own `FormData` serves here, with no subclass around it.
 */
export const newForm = () => new FormData()
