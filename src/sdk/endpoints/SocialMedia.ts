import type { Endpoints } from '../endpoint'

export const SocialMedia = () =>
  ({
    socialMediaLogin: 'get social-login API_URN_SOCIAL_MEDIA_LOGIN',
    socialMediaCategoryListDataTable: 'get post-category-table-data API_URN_SOCIAL_POST_CATEGORY_TABLE_DATA',
    socialMediaCategoryStore: 'post post-category-store API_URN_SOCIAL_POST_CATEGORY_STORE',
    socialMediaCategoryEdit: 'get post-category-edit API_URN_SOCIAL_POST_CATEGORY_EDIT',
    socialMediaCategoryDropdown: 'get post-category-dropdown API_URN_SOCIAL_POST_CATEGORY_DROPDOWN',
    socialMediaCategoryUpdate: 'post post-category-update API_URN_SOCIAL_POST_CATEGORY_UPDATE',
    socialMediaCategoryDelete: 'post post-category-destroy API_URN_SOCIAL_POST_CATEGORY_DESTROY',
    socialMediaHashtgListDataTable: 'get post-hashtag-table-data API_URN_SOCIAL_POST_HASHTAG_TABLE_DATA',
    socialMediaHashtgStore: 'post post-hashtag-store API_URN_SOCIAL_POST_HASHTAG_STORE',
    socialMediaHashtgEdit: 'get post-hashtag-edit API_URN_SOCIAL_POST_HASHTAG_EDIT',
    socialMediaHashtgDropdown: 'get post-hashtag-dropdown API_URN_SOCIAL_POST_HASHTAG_DROPDOWN',
    socialMediaHashtgUpdate: 'post post-hashtag-update API_URN_SOCIAL_POST_HASHTAG_UPDATE',
    socialMediaHashtgDelete: 'post post-hashtag-destroy API_URN_SOCIAL_POST_HASHTAG_DESTROY',
    socialMediaPost: 'post post-store API_URN_SOCIAL_POST_STORE',
    socialMediaPostList: 'get post-table-data API_URN_SOCIAL_POST_TABLE_DATA',
    socialMediaPostEdit: 'get post-edit API_URN_SOCIAL_POST_EDIT',
    socialMediaPostUpdate: 'post post-update API_URN_SOCIAL_POST_UPDATE',
    socialMediaPostDelete: 'post post-destroy API_URN_SOCIAL_POST_DESTROY',
    socialMediaCheckConnection: 'get connection-status API_URN_SOCIAL_MEDIA_CHECK_CONNECTION',
    socialMediaFbPageDropdown: 'get page-dropdown API_URN_SOCIAL_MEDIA_FB_PAGE_DROPDOWN',
    socialMediaSetFbPage: 'post set-active-page API_URN_SOCIAL_MEDIA_SET_FB_PAGE',
    socialMediaLogout: 'post social-logout API_URN_SOCIAL_MEDIA_LOGOUT',
  }) satisfies Endpoints
