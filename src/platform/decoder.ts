import decoder from 'zxing-wasm/reader/zxing_reader.wasm'

/** Browsers without a reader of their own get one that is served with the app, not by somebody else's server. */
export async function prepareDecoder() {
  const { prepareZXingModule } = await import('barcode-detector')
  prepareZXingModule({ overrides: { locateFile: () => String(decoder) } })
}
