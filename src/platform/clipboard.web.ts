export async function copy(text: string) {
  if (navigator.clipboard) return navigator.clipboard.writeText(text)
  // Pages that aren't served securely have only the old way.
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const done = document.execCommand('copy')
  field.remove()
  if (!done) throw new Error('The browser refused to copy the text')
}
