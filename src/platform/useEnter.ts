/** Does what the Enter key stands for while a dialog is open; a phone has no such key. */
export function useEnter(_press: () => void) {}
