import type { Endpoints } from '../endpoint'

export const Dashboard = {
  getDashboardData: 'get dashboard API_URN_GET_DASHBOARD_DATA',
  getDashboardDataParent: 'get parent/dashboard API_URN_GET_DASHBOARD_DATA_PARENT',
  getFeeDefaulterList: 'get fee-defaulter-list API_URN_FEE_DEFAULTER_LIST',
  exportFeeDefaulterList: 'get export-fee-defaulter API_URN_EXPORT_FEE_DEFAULTER_LIST',
  getStaffDashboard: 'get staff-dashboard API_URN_GET_STAFF_DASHBOARD',
  franchiseDashboard: 'get franchise-dashboard API_URN_FRANCHISE_DASHBOARD',
  franchiseDashboardClassStudentCount:
    'get franchise-dashboard-class-student-count API_URN_FRANCHISE_DASHBOARD_CLASS_STUDENT_COUNT',
  franchiseDashboardFeeTypeList:
    'get franchise-feeFranchiseDashboard API_URN_FRANCHISE_DASHBOARD_FEE_TYPE_SHOW_LIST',
  franchiseDashboardStudentCategoryCount:
    'get franchise-dashboard-student-category-count API_URN_FRANCHISE_DASHBOARD_STUDENT_CATEGORY_COUNT',
} satisfies Endpoints
