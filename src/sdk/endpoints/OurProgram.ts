import type { Endpoints } from '../endpoint'

export const OurProgram = {
  ourProgramStore: 'post our-program-store API_PROGRAM_STORE',
  ourProgramEdit: 'get our-program-edit API_PROGRAM_EDIT',
  ourProgramUpdate: 'post our-program-update API_PROGRAM_UPDATE',
  ourProgramDestroy: 'post our-program-destroy API_PROGRAM_DESTROY',
  ourProgramTableData: 'get our-program-table-data API_PROGRAM_TABLE_DATA',
} satisfies Endpoints
