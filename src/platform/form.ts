interface Part {
  fieldName: string
  /** A file's. */
  name?: string
  headers: Record<string, string>
}
const PhoneForm = FormData as unknown as new () => FormData & { getParts(): Part[] }

/**
 * A form that names its files as a browser does: React Native would make "Work sheet.pdf" "Work%20sheet.pdf", and that is
 * what families would read.
 */
class Form extends PhoneForm {
  getParts() {
    return super.getParts().map(part => {
      if (!part.name) return part
      const name = part.name.replace(/["\r\n]/g, encodeURIComponent)
      const disposition = `form-data; name="${part.fieldName}"; filename="${name}"`
      return { ...part, headers: { ...part.headers, 'content-disposition': disposition } }
    })
  }
}

export const newForm = (): FormData => new Form()
