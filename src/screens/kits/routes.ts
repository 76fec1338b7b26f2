/*
 * Registers the kit screens for two kinds of user, parents and staff, in the app's route table.
 * The type part adds `kits` to the shared `Areas` interface and fixes which params a screen takes;
 * `area` then pairs the same names with the code that loads them. A screen's module is imported
 * when its loader is called, and the loader picks the one named export out of it. Names have to
 * agree in both halves, as navigation elsewhere uses them as strings.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { AssignedStudent, KitOrderRow, Lot, SchoolCartLine, ShopKit, ShopProduct } from './records'

/**
 * Interfaces of the same name merge, so this adds to `Areas` without touching the module that
 * declares it. The route names are spelled as callers navigate to them, so a rename has to reach
 * those calls too.
 */
declare module '@/app/routes' {
  interface Areas {
    kits: {
      parent: {
        kitOrdering: undefined
        addToCart: { item: ShopProduct }
        kitNameList: { item: ShopKit }
        cheakOutPage: undefined
        parentKitCheakOut: undefined
        OrderList: undefined
        OrderDetailsParentsKit: { item: KitOrderRow }
      }
      staff: {
        KitOrderList: undefined
        AddProductToCart: { item: ShopProduct }
        /** With the students who were just assigned to the line `id`. */
        CheckOutPage: { alreadySelected: AssignedStudent[]; id: Id } | undefined
        OrdersList: undefined
        OrderDetails: { item: KitOrderRow }
        LotDetails: { item: Lot; lotname: string }
        /**
         * `item` is the cart line, whose `id` and `qty` the screen uses; `alreadySelected` holds
         * the students ticked at the start.
         */
        AssignStudentKits: { item: SchoolCartLine; alreadySelected?: AssignedStudent[]; index?: number }
        ListAssignedStudents: { alreadySelected?: AssignedStudent[] } | undefined
      }
    }
  }
}

/**
 * A screen whose params are required is written as `load` with an `example` of those params. The
 * others can be a bare loader, though `ListAssignedStudents` gives an example for its optional
 * ones.
 */
export const area: Area<'kits'> = {
  parent: {
    kitOrdering: () => import('./shop/KitOrdering').then(file => file.KitOrdering),
    addToCart: {
      load: () => import('./product/ParentProduct').then(file => file.ParentProduct),
      example: { item: { product_id: 1 } },
    },
    kitNameList: {
      load: () => import('./product/KitContents').then(file => file.KitContents),
      example: { item: { product_kit_id: 101 } },
    },
    cheakOutPage: () => import('./cart/ProductCartPage').then(file => file.ProductCartPage),
    parentKitCheakOut: () => import('./cart/KitCartPage').then(file => file.KitCartPage),
    OrderList: () => import('./orders/ParentOrders').then(file => file.ParentOrders),
    OrderDetailsParentsKit: {
      load: () => import('./orders/ParentOrder').then(file => file.ParentOrder),
      example: { item: { order_id: 5023 } },
    },
  },
  staff: {
    KitOrderList: () => import('./shop/SchoolShop').then(file => file.SchoolShop),
    AddProductToCart: {
      load: () => import('./product/SchoolProduct').then(file => file.SchoolProduct),
      example: { item: { product_id: 4 } },
    },
    CheckOutPage: () => import('./cart/SchoolCartPage').then(file => file.SchoolCartPage),
    OrdersList: () => import('./orders/SchoolOrders').then(file => file.SchoolOrders),
    OrderDetails: {
      load: () => import('./orders/SchoolOrder').then(file => file.SchoolOrder),
      example: { item: { order_id: 7023 } },
    },
    LotDetails: {
      load: () => import('./orders/LotDetails').then(file => file.LotDetails),
      example: {
        lotname: 'Lot-2',
        item: {
          order_lot_status: '1',
          dispatch_date: 1_777_800_000,
          productArray: [
            {
              product_name: 'School Shirt',
              supply_qty: 10,
              variant_option: [{ variant_name: 'Size', option_name: '26' }],
            },
          ],
        },
      },
    },
    AssignStudentKits: {
      load: () => import('./students/AssignStudentKits').then(file => file.AssignStudentKits),
      example: { item: { id: 3, qty: '2' } },
    },
    ListAssignedStudents: {
      load: () => import('./students/ListAssignedStudents').then(file => file.ListAssignedStudents),
      example: {
        alreadySelected: [
          { id: 1, name: 'Aarav Sharma' },
          { id: 2, name: 'Diya Sharma' },
        ],
      },
    },
  },
}
