export const shareText = async (text: string) => navigator.share?.({ text })
export const shareFile = async (path: string) => void window.open(path)
