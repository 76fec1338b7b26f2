import type { Endpoints } from '../endpoint'

export const Elearning = () =>
  ({
    getCategoryListAdmin: 'get tutorial-category-table-data API_URN_GET_CATEGORY_LIST_ADMIN',
    addCategoryAdmin: 'post tutorial-category-store API_URN_ADD_CATEGORY_ADMIN',
    editCategoryAdmin: 'get tutorial-category-edit API_URN_EDIT_CATEGORY_ADMIN',
    viewCategoryAdmin: 'get tutorial-category-show API_URN_VIEW_CATEGORY_ADMIN',
    updateCategoryAdmin: 'post tutorial-category-update API_URN_UPDATE_CATEGORY_ADMIN',
    deleteCategoryAdmin: 'post tutorial-category-destroy API_URN_DELETE_CATEGORY_ADMIN',
    getTutorialListAdmin: 'get tutorial-table-data API_URN_GET_TUTORIAL_LIST_ADMIN',
    addTutorialAdmin: 'post tutorial-store API_URN_ADD_TUTORIAL_ADMIN',
    editTutorialAdmin: 'get tutorial-edit API_URN_EDIT_TUTORIAL_ADMIN',
    viewTutorialAdmin: 'get tutorial-show API_URN_VIEW_TUTORIAL_ADMIN',
    updateTutorialAdmin: 'post tutorial-update API_URN_UPDATE_TUTORIAL_ADMIN',
    deleteTutorialAdmin: 'post tutorial-destroy API_URN_DELETE_TUTORIAL_ADMIN',
    getAssessmentListAdmin: 'get assessment-table-data API_URN_GET_ASSESSMENT_LIST_ADMIN',
    addAssessmentAdmin: 'post assessment-store API_URN_ADD_ASSESSMENT_ADMIN',
    editAssessmentAdmin: 'get assessment-edit API_URN_EDIT_ASSESSMENT_ADMIN',
    viewAssessmentAdmin: 'get assessment-show API_URN_VIEW_ASSESSMENT_ADMIN',
    updateAssessmentAdmin: 'post assessment-update API_URN_UPDATE_ASSESSMENT_ADMIN',
    deleteAssessmentAdmin: 'post assessment-destroy API_URN_DELETE_ASSESSMENT_ADMIN',
    getResultSettingListAdmin: 'get result-setting-table-data API_URN_GET_RESULT_SETTING_LIST_ADMIN',
    addResultSettingAdmin: 'post result-setting-store API_URN_ADD_RESULT_SETTING_ADMIN',
    editResultSettingAdmin: 'get result-setting-edit API_URN_EDIT_RESULT_SETTING_ADMIN',
    viewResultSettingAdmin: 'get result-setting-show API_URN_VIEW_RESULT_SETTING_ADMIN',
    updateResultSettingAdmin: 'post result-setting-update API_URN_UPDATE_RESULT_SETTING_ADMIN',
    deleteResultSettingAdmin: 'post result-setting-destroy API_URN_DELETE_RESULT_SETTING_ADMIN',
    getElearningSubjectListParent: 'get student/elarning/subject API_URN_GET_ELEARNING_SUBJECT_LIST_PARENT',
    getElearningCategoryListParent:
      'get student/elarning/category API_URN_GET_ELEARNING_CATEGORY_LIST_PARENT',
    getElearningVideoListParent: 'get student/elarning/video API_URN_GET_ELEARNING_VIDEO_LIST_PARENT',
    getAssessmentListParent: 'get student/elarning/assessment API_URN_GET_ASSESSMENT_LIST_PARENT',
    getAssessmentQuestionsListParent:
      'get student/elarning/assessment/questions API_URN_GET_ASSESSMENT_QUESTIONS_LIST_PARENT',
    getAssessmentStartParent: 'get student/elarning/assessment/start API_URN_GET_ASSESSMENT_START_PARENT',
    getAssessmentEndParent: 'get student/elarning/assessment/end API_URN_GET_ASSESSMENT_END_PARENT',
    checkAssessmentStatusParent:
      'get student/elarning/check/assessment/status API_URN_CHECK_ASSESSMENT_STATUS_PARENT',
    assessmentSubmitParent:
      'post student/elarning/assessment/submit/question API_URN_ASSESSMENT_SUBMIT_PARENT',
    getResultFormatAdmin: 'get get-result-format API_URN_GET_RESULT_FORMAT_ADMIN',
    updateResultFormatAdmin: 'post update-result-format API_URN_UPDATE_RESULT_FORMAT_ADMIN',
    getAssessmentLeaderboardAdmin:
      'get student/elarning/assessment/leaderboard API_URN_GET_ASSESSMENT_LEADERBOARD_ADMIN',
    studentAssessmentResetAdmin: 'get student-assessment-reset API_URN_STUDENT_ASSESSMENT_RESET_ADMIN',
    deleteTutorialDocumentAdmin: 'post tutorial-destroy-document API_URN_DELETE_TUTORIAL_DOCUMENT_ADMIN',
    addDigitalContentAdmin: 'post digital-content-store API_URN_ADD_DIGITAL_CONTENT',
    viewListDigitalContentAdmin: 'get digital-content-table-data API_URN_GET_DIGITAL_CONTENT_LIST',
    editDigitalContentAdmin: 'get digital-content-edit API_URN_EDIT_DIGITAL_CONTENT',
    updateDigitalContentAdmin: 'post digital-content-update API_URN_UPDATE_DIGITAL_CONTENT',
    deleteDigitalContentAdmin: 'post digital-content-destroy API_URN_DELETE_DIGITAL_CONTENT',
    eLearningDigitalContentParent: 'get student/elarning/digital-content API_URN_E_LEARNING_DIGITAL_CONTENT',
  }) satisfies Endpoints
