/** Whom an entry, an alert or a holiday is for, as the service numbers them. */
export const schoolParts = [
  { id: '1', name: 'School' },
  { id: '2', name: 'Daycare' },
]
