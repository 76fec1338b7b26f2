/** What "Edit" takes in the menus of the records: the right to update, though its refusal speaks of editing. */
export const editRight = {
  needs: 'hasUpdateAccess',
  refusal: "Sorry! You don't have the permission to edit.",
} as const
