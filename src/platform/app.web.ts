export const hideSplash = () => {}
export const showSplash = () => {}
export const restart = async () => location.reload()
export const openSettings = async () => {}
export const openUrl = async (url: string) => void window.open(url, '_blank', 'noopener')
