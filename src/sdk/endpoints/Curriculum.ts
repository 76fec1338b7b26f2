import type { Endpoints } from '../endpoint'

export const Curriculum = {
  getCurriculumList: 'get curriculum-school-table-data API_URN_CURRICULLUM_GET_LIST',
  getCurriculumAccessList: 'get curriculum-school-access-table-data API_URN_CURRICULLUM_GET_ACCESS_LIST',
  showCurriculumData: 'get curriculum-school-show API_URN_CURRICULLUM_SHOW',
  updateCurriculumAccessList: 'post curriculum-school-active API_URN_CURRICULLUM_UPDATE_ACCESS_LIST',
  curriculumAssignedTeacherTableData:
    'get school/curriculum-assign-table-data API_URN_CURRICULUM_ASSIGN_SCHOOL_TEACHER_TABLE_DATA',
  getSchoolCurriculumList: 'get school/curriculum-list API_URN_CURRICULUM_SCHOOL_CURRICULUM_LIST',
  showSchoolCurriculumChapter:
    'get school/curriculum-chapter-show API_URN_CURRICULUM_SCHOOL_CURRICULUM_CHAPTER_SHOW',
  showSchoolCurriculumTopicShow:
    'get school/curriculum-topic-show API_URN_CURRICULUM_SCHOOL_CURRICULUM_TOPIC_SHOW',
  showSchoolCurriculumSubtopicShow:
    'get school/curriculum-subtopic-show API_URN_CURRICULUM_SCHOOL_CURRICULUM_SUBTOPIC_SHOW',
  showSchoolCurriculumSubtopicContent:
    'get school/curriculum-subtopic-content API_URN_CURRICULUM_SCHOOL_CURRICULUM_SUBTOPIC_CONTENT',
  curriculumAssignedToTeacher:
    'post school/curriculum-assign-teacher API_URN_CURRICULUM_ASSIGN_SCHOOL_TEACHER',
  curriculumAssignedTeacherDropdown:
    'get school/curriculum-assign-teacher-dropdown API_URN_CURRICULUM_ASSIGN_SCHOOL_TEACHER_DROPDOWN',
  curriculumAssignSchoolTableData:
    'get school/curriculum-table-data API_URN_ADMIN_CURRICULUM_ASSIGN_SCHOOL_TABLE_DATA',
  curriculumAssignTeacherTableData:
    'get teacher/curriculum-table-data API_URN_STAFF_CURRICULUM_ASSIGN_SCHOOL_TABLE_DATA',
  curriculumDetailViewInSchool: 'get school/curriculum-show API_URN_CURRICULUM_SHOW_IN_SCHOOL',
  curriculumTeacherSessionStart:
    'post teacher/curriculum-session-start API_URN_TEACHER_CURRICULUM_SESSION_START',
  curriculumTeacherSessionEnd: 'post teacher/curriculum-session-end API_URN_TEACHER_CURRICULUM_SESSION_END',
  curriculumTeacherCurriculumTableData:
    'get teacher/curriculum-table-data API_URN_TEACHER_CURRICULUM_TABLE_DATA',
  curriculumViewDetailAdmin: 'get school/curriculum-detail API_URN_SCHOOL_CURRICULUM_DETAIL',
  curriculumProviderCategory:
    'get franchise/curriculum-provider-category API_URN_FRANCHISE_CURRICULUM_PROVIDER_CATEGORY',
  curriculumProviderCategoryList:
    'get franchise/curriculum-provider-category-list API_URN_FRANCHISE_CURRICULUM_PROVIDER_CATEGORY_LIST',
  curriculumFranchiseAssignTeachersDelete:
    'post school/curriculum-assign-teacher-destroy API_URN_FRANCHISE_CURRICULUM_ASSIGNED_TEACHERS_DELETE',
  curriculumTeacherEvaluation: 'post teacher/curriculum-evaluate API_URN_TEACHER_CURRICULUM_EVALUATION',
  curriculumStudentList:
    'get teacher/curriculum-evaluate-student-list API_URN_TEACHER_CURRICULUM_STUDENT_LIST',
} satisfies Endpoints
