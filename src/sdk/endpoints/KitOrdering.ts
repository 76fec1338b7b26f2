import type { Endpoints } from '../endpoint'

export const KitOrdering = {
  kitOrderingProductList: 'get kitodering-product-table-data API_URN_KIT_ORDERING_PRODUCT_LIST',
  kitOrderingProductShow: 'get kitodering-product-show API_URN_KIT_ORDERING_PRODUCT_SHOW',
  kitOrderingCartStore: 'post cart-detail-store API_URN_KIT_ORDERING_CART_STORE',
  kitOrderingCartUpdate: 'post cart-detail-update API_URN_KIT_ORDERING_CART_UPDATE',
  kitOrderingCartDestroy: 'post cart-detail-destroy API_URN_KIT_ORDERING_CART_DESTROY',
  kitOrderingCartList: 'get cart-detail-table-data API_URN_KIT_ORDERING_CART_LIST',
  kitOrderingOrderCancel: 'post order-cancel API_URN_KIT_ORDERING_ORDER_CANCEL',
  kitOrderingOrderDestroy: 'post order-destroy API_URN_KIT_ORDERING_ORDER_DESTROY',
  kitCartOrderStoreAdmin: 'post admin/order-product-store API_URN_KIT_ORDERING_ORDER_STORE_ADMIN',
  orderProductKitShowAdmin: 'get admin/order-product-kit-show API_URN_ORDER_PRODUCT_KIT_SHOW_ADMIN',
  orderProductKitTableDataAdmin: 'get admin/order-table-data API_URN_ORDER_PRODUCT_TABLE_DATA_ADMIN',
  cartAssignStudentStoreAdmin: 'post admin/cart-assign-student API_URN_CART_ASSIGN_STUDENT_STORE_ADMIN',
  cartAssignStudentDeleteAdmin:
    'post admin/cart-assign-student-destroy API_URN_CART_ASSIGN_STUDENT_DELETE_ADMIN',
  cartAssignStudentListAdmin: 'get admin/cart-assign-student-list API_URN_CART_ASSIGN_STUDENT_LIST_ADMIN',
  cartDetailStoreAdmin: 'post admin/cart-detail-store API_URN_CART_DETAIL_STORE_ADMIN',
  cartDetailDeleteAdmin: 'post admin/cart-detail-destroy API_URN_CART_DETAIL_DELETE_ADMIN',
  cartDetailtableDataAdmin: 'get admin/cart-detail-table-data API_URN_CART_DETAIL_TABLE_DATA_ADMIN',
  productShowAdmin: 'get admin/product-show API_URN_PRODUCT_SHOW_ADMIN',
  productTableListDataAdmin: 'get admin/product-table-data API_URN_PRODUCT_TABLE_DATA_ADMIN',
  parentKitOrderProductkitStore: 'post parent/order-product-kit-store API_URN_ORDER_PRODUCT_KIT_STORE_PARENT',
  parentKitOrderProductStore: 'post parent/order-product-store API_URN_ORDER_PRODUCT_STORE_PARENT',
  parentKitOrderProductKitShow: 'get parent/order-product-kit-show API_URN_ORDER_PRODUCT_KIT_SHOW_PARENT',
  parentKitOrderingOrderTableData: 'get parent/order-table-data API_URN_ORDER_TABLE_DATA_PARENT',
  parentKitOrderCartDetailStore: 'post parent/cart-detail-store API_URN_CART_DETAIL_STORE_PARENT',
  parentKitOrderCartDetailUpdate: 'post parent/cart-detail-update API_URN_CART_DETAIL_UPDATE_PARENT',
  parentKitOrderCartDetailDestory: 'post parent/cart-detail-destroy API_URN_CART_DETAIL_DESTORY_PARENT',
  parentKitOrderCartDetailTableData:
    'get parent/cart-detail-table-data API_URN_CART_DETAIL_TABLE_DATA_PARENT',
  parentKitOrderKitCartDetailStore: 'post parent/kit-cart-detail-store API_URN_KIT_CART_DETAIL_STORE_PARENT',
  parentKitOrderKitCartDetailTableData:
    'get parent/kit-cart-detail-table-data API_URN_KIT_CART_DETAIL_TABLE_DATA_PARENT',
  parentKitOrderKitCartParentDelete: 'post parent/kit-cart-destroy API_URN_KIT_CART_PARENT_DESTROY',
  parentKitOrderProductShow: 'get parent/product-show API_URN_PRODUCT_KIT_PRODUCT_SHOW_PARENT',
  parentKitOrderProductTableData: 'get parent/product-table-data API_URN_PRODUCT_TABLE_DATA_PARENT',
  parentKitOrderGetProductKitDetail:
    'get parent/get-product-kit-detail API_URN_GET_PRODUCT_KIT_DETAIL_PARENT',
  parentKitOrderGetProductKitTableData:
    'get parent/product-kit-table-data API_URN_GET_PRODUCT_KIT_TABLE_DATA',
  franchiseKitSettingShow: 'get franchise/kit-setting-show API_URN_GET_KIT_SETTING_SHOW_FRANCHiSE',
} satisfies Endpoints
