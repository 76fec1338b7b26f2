import type { Endpoints } from '../endpoint'

export const GatePass = {
  gatePassSettingsUpdateAndAdd: 'post gatepass-setting-store API_URN_GATE_PASS_SETTINGS_ADD_UPDATE_STORE',
  gatePassSettingsEdit: 'get gatepass-setting-edit API_URN_GATE_PASS_SETTINGS_EDIT',
  gatePassIssuedGatePassAdd: 'post gatepass-store API_URN_GATE_PASS_ISSUED_GATE_PASS_ADD',
  gatePassIssuedGatePassEdit: 'get gatepass-edit API_URN_GATE_PASS_ISSUED_GATE_PASS_EDIT',
  gatePassIssuedGatePassGetStudentList:
    'get gatepass-student-data API_URN_GATE_PASS_ISSUED_GATE_PASS_GET_STUDENT_LIST',
  gatePassIssuedGatePassShow: 'get gatepass-show API_URN_GATE_PASS_ISSUED_GATE_PASS_SHOW',
  gatePassIssuedGatePassUpdate: 'post gatepass-update API_URN_GATE_PASS_ISSUED_GATE_PASS_UPDATE',
  gatePassIssuedGatePassDelete: 'post gatepass-destroy API_URN_GATE_PASS_ISSUED_GATE_PASS_DELETE',
  gatePassIssuedGatePassList: 'get gatepass-table-data API_URN_GATE_PASS_ISSUED_GATE_PASS_LIST',
  gatePassIssuedGatePassApprove: 'post gatepass-status-update API_URN_GATE_PASS_ISSUED_GATE_PASS_APPROVE',
  gatePassIssuedGatePassMarkoutCheck:
    'post gatepass-markout API_URN_GATE_PASS_ISSUED_GATE_PASS_MARKOUT_CHECK',
  gatePassParentSideAdd: 'post parent/gatepass-store API_URN_GATE_PASS_PARENT_SIDE_ADD',
  gatePassParentSideEdit: 'get parent/gatepass-edit API_URN_GATE_PASS_PARENT_SIDE_EDIT',
  gatePassParentSideShow: 'get parent/gatepass-show API_URN_GATE_PASS_PARENT_SIDE_SHOW',
  gatePassParentSideUpdate: 'post parent/gatepass-update API_URN_GATE_PASS_PARENT_SIDE_UPDATE',
  gatePassParentSideDelete: 'post parent/gatepass-destroy API_URN_GATE_PASS_PARENT_SIDE_DELETE',
  gatePassParentSideList: 'get parent/gatepass-table-data API_URN_GATE_PASS_PARENT_SIDE_LIST',
  gatePassIssuedGatePassBulkApprove: 'post gatepass-bulk-status-update API_URN_GATE_PASS_BULK_APPROVE',
} satisfies Endpoints
