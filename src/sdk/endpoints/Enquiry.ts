import type { Endpoints } from '../endpoint'

export const Enquiry = () =>
  ({
    getEnquiryListAdmin: 'get student-enquiry-table-data API_URN_GET_ENQUIRY_LIST',
    addEnquirySourcesAdmin: 'post enquiry-source-store API_URN_ADD_ENQUIRY_SOURCES',
    viewEnquirySourcesAdmin: 'get enquiry-source-show API_URN_VIEW_ENQUIRY_SOURCES',
    editEnquirySourcesAdmin: 'get enquiry-source-edit API_URN_EDIT_ENQUIRY_SOURCES',
    updateEnquirySourcesAdmin: 'post enquiry-source-update API_URN_UPDATE_ENQUIRY_SOURCES',
    deleteEnquirySourcesAdmin: 'post enquiry-source-destroy API_URN_DELETE_ENQUIRY_SOURCES',
    getEnquirySourcesListAdmin: 'get enquiry-source-table-data API_URN_ENQUIRY_SOURCES_LIST',
    addEnquiryReasonAdmin: 'post enquiry-reason-store API_URN_ADD_ENQUIRY_REASON',
    viewEnquiryReasonAdmin: 'get enquiry-reason-show API_URN_VIEW_ENQUIRY_REASON',
    editEnquiryReasonAdmin: 'get enquiry-reason-edit API_URN_EDIT_ENQUIRY_REASON',
    updateEnquiryReasonAdmin: 'post enquiry-reason-update API_URN_UPDATE_ENQUIRY_REASON',
    deleteEnquiryReasonAdmin: 'post enquiry-reason-destroy API_URN_DELETE_ENQUIRY_REASON',
    getEnquiryReasonListAdmin: 'get enquiry-reason-table-data API_URN_ENQUIRY_REASON_LIST',
    addEnquiryAdmin: 'post student-enquiry-store API_URN_ADD_ENQUIRY',
    addStudentEnquiryGenerateFormAdmin:
      'post student-enquiry-generate-form API_URN_STUDENT_ENQUIRY_GENERATE_FORM',
    convertEnquiryAdmin: 'post enquiry-convert API_URN_ENQUIRY_CONVERT',
    convertPreAdmissionEnquiryAdmin:
      'post enquiry-admission-student-config API_URN_ENQUIRY_CONVERT_PRE_ADMISSION',
    getPreAdmissionPaymentStatus:
      'get student-admission-get-payment API_URN_PRE_ADMISSION_STUDENT_GET_PAYMENT_STATUS',
    dropEnquiryAdmin: 'post enquiry-drop API_URN_ENQUIRY_DROP',
    updateEnquiryAdmin: 'post student-enquiry-update API_URN_UPDATE_ENQUIRY',
    showEnquiryAdmin: 'get student-enquiry-show API_URN_SHOW_ENQUIRY',
    editEnquiryAdmin: 'get student-enquiry-edit API_URN_EDIT_ENQUIRY',
    deleteEnquiryAdmin: 'post student-enquiry-destroy API_URN_DELETE_ENQUIRY',
    exportEnquiryAdmin: 'post export-enquiry-csv API_URN_EXPORT_ENQUIRY',
    importEnquiryAdmin: 'post import-enquiry-csv API_URN_IMPORT_ENQUIRY',
    followupUpdateEnquiryAdmin: 'post enquiry-followUp-trans API_URN_ENQUIRY_FOLLOWUP_UPDATE',
    sendSmsEnquiryAdmin: 'post enquiry-send-sms API_URN_ENQUIRY_SEND_SMS',
    sendEmailEnquiryAdmin: 'post enquiry-send-email API_URN_ENQUIRY_SEND_EMAIL',
    enquirySourceChangeStatus: 'post enquiry-source-change-status API_URN_ENQUIRY_SOURCE_CHANGE_STATUS',
    enquiryLeadStatusChangeAdmin: 'post enquiry-lead-status-change API_URN_ENQUIRY_LEAD_STATUS_CHANGE_ADMIN',
    enquiryLeadStatusStoreAdmin: 'post enquiry-lead-status-store API_URN_ENQUIRY_LEAD_STATUS_STORE_ADMIN',
    enquiryLeadStatusShowAdmin: 'get enquiry-lead-status-show API_URN_ENQUIRY_LEAD_STATUS_SHOW_ADMIN',
    EnquiryLeadStageDropdown: 'get enquiry-lead-stage-dropdown API_URN_ENQUIRY_FOLLOWUP_LEAD_STAGE_DROPDOWN',
    enquiryLeadStatusEditAdmin: 'get enquiry-lead-status-edit API_URN_ENQUIRY_LEAD_STATUS_EDIT_ADMIN',
    enquiryLeadStatusUpdateAdmin: 'post enquiry-lead-status-update API_URN_ENQUIRY_LEAD_STATUS_UPDATE_ADMIN',
    enquiryLeadStatusTableDataAdmin:
      'get enquiry-lead-status-table-data API_URN_ENQUIRY_LEAD_STATUS_TABLE_DATA_ADMIN',
    enquiryLeadStatusDestroyAdmin:
      'post enquiry-lead-status-destroy API_URN_ENQUIRY_LEAD_STATUS_DESTROY_ADMIN',
    enquiryStudentFormView: 'get student-enquiry-form-view API_URN_VEIW_STUDENT_ENQUIRY_FORM',
    enquiryStudentFormUpdate: 'post student-enquiry-form-update API_URN_UPDATE_STUDENT_ENQUIRY_FORM',
    enquiryAddGuestStudentEnquiry: 'post guest-admission-enquiry API_URN_ADD_GUEST_ADMISSION_ENQUIRY',
    enquirySettingsUpdateAdmin: 'post enquiry-setting-update API_URN_ENQUIRY_SETTING_UPDATE_ADMIN',
    enquirySettingsShowAdmin: 'get enquiry-setting-show API_URN_ENQUIRY_SETTING_SHOW_ADMIN',
    generateImportEnquiryAdmin: 'get generate-import-enquiry-csv API_URN_GENERATE_IMPORT_ENQUIRY',
  }) satisfies Endpoints
