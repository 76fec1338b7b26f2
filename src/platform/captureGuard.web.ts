// A page neither learns of a recording nor can it hide from one.
export const isCapturing = async () => false
export const guard = async (_isOn: boolean) => {}
