const sides = {
  student: {
    counter: 'student',
    pending: 'profileChangeRequestPendingTableData',
    completed: 'profileChangeRequestTableData',
    fetch: 'profileChangeRequestEdit',
    decide: 'profileChangeRequestStatus',
  },
  staff: {
    counter: 'staff',
    pending: 'profileChangeRequestStaffPendingTableData',
    completed: 'profileChangeRequestStaffTableData',
    fetch: 'profileChangeRequestStaffEdit',
    decide: 'profileChangeRequestStaffStatus',
  },
} as const

/** The counter and the operations of the students' requests, or under any other name of the staff's. */
export const sideOf = (name?: string) => (name === 'student' ? sides.student : sides.staff)
