import type { Endpoints } from '../endpoint'

export const ProgressReport = {
  getProgressReportListAdmin: 'get progress-report-table-data API_URN_GET_PROGRESS_REPORT_LIST_ADMIN',
  progressReportTableDataParent:
    'get student/progress-report-table-data API_URN_PROGRESS_REPORT_TABLE_DATA_PARENT',
  progressReportV3TableDataAdmin:
    'get 3/progress-report-table-data API_URN_PROGRESS_REPORT_V3_TABLE_DATA_ADMIN',
  progressReportV3DataAdmin: 'get 3/student-report-data API_URN_PROGRESS_REPORT_V3_DATA_ADMIN',
  progressReportV3SujectDataAdmin:
    'get 3/progress-report-subject-data API_URN_PROGRESS_REPORT_V3_SUBJECT_DATA_ADMIN',
  progressReportV3StudentReportUpdateAdmin:
    'post 3/student-report-update API_URN_PROGRESS_REPORT_V3_STUDENT_REPORT_UPDATE_ADMIN',
  progressReportV3StudentReportDataUpdateAdmin:
    'post 3/progress-report-student-report-update API_URN_PROGRESS_REPORT_V3_STUDENT_REPORT_DATA_UPDATE_ADMIN',
  progressReportPreSchoolMultiPagerTableData:
    'get progress-report-multi-table-data API_URN_PROGRESS_REPORT_PRE_SCHOOL_MULTI_TABLE_DATA',
} satisfies Endpoints
