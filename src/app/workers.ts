/*
 * Lists which background sagas serve which actions, as data for the code that starts them. Each
 * entry pairs a record of action types with a saga, given either directly or through a function
 * that imports it when called. Importing the action types here is cheap to reason about, as the
 * sagas behind a load function stay out of this module's own imports. The list isn't keyed by its
 * actions, so the same types may appear in more than one entry.
 */
import { GroceryCheckoutActionTypes } from "../../marketplaces/daily/checkout/GroceryCheckoutActions";
import { DailyPaymentMethodActionTypes } from "../../marketplaces/daily/first/payment/DailyPaymentMethodActions";
import { GroceryCartActionTypes } from "../../marketplaces/daily/GroceryCartActions";
import { groceryCartSaga } from "../../marketplaces/daily/groceryCartSaga";
import { FoodFavoritesActionTypes } from "../../marketplaces/food/FoodFavoritesActions";
import { InstantCartActionTypes } from "../../marketplaces/instant/cart/InstantCartActions";
import { InstantCatalogActionTypes } from "../../marketplaces/instant/catalog/InstantCatalogActions";
import { InstantConfigActionTypes } from "../../marketplaces/instant/config/InstantConfigActions";
import { MoneyInfoActionTypes } from "../../marketplaces/money/MoneyInfoActions";
import { CustomerActionTypes } from "../account/CustomerActions";
import { AddressActionTypes } from "../address/AddressActions";
import { CartActionTypes } from "../cart/CartActions";
import { PurchasedProductsTypes } from "../catalog/purchasedProducts";
import { CategoriesActionTypes } from "../categories/CategoriesActions";
import { CheckoutActionTypes } from "../checkout/CheckoutActions";
import { ZURActionTypes } from "../game/ZURActions";
import { SmartAssistActionTypes } from "../help/SmartAssistActions";
import { PaymentCardActionTypes } from "../payment/PaymentCardActions";
import { BackInStockSubscriptionActionTypes } from "../product/BackInStockSubscriptionActions";
import { SearchActionTypes } from "../search/SearchActions";
import { StoreActionTypes } from "../store/StoreActions";
import { WalletTopUpActionTypes } from "../wallet/WalletTopUpActions";
import { WishlistActionTypes } from "../wishlist/WishlistActions";
import type { Worker } from "./serveWith";

/** Each comes with the first action of its slice, and serves requests for the life of the process. */
export const workers: readonly Worker[] = [
  {
    actions: CustomerActionTypes,
    // The import sits inside the function, so the module is first evaluated when this is called. A
    // static import of the saga at the top would undo that. What comes back is the saga itself,
    // not yet running.
    load: async () => (await import("../account/customerSaga")).customerSaga,
  },
  {
    actions: PaymentCardActionTypes,
    // A repeated call gives the same saga, since a module that has loaded is not evaluated again.
    load: async () => (await import("../payment/paymentCardSaga")).paymentCardSaga,
  },
  {
    actions: CheckoutActionTypes,
    load: async () => (await import("../checkout/checkoutSaga")).checkoutSaga,
  },
  { actions: AddressActionTypes, load: async () => (await import("../address/addressSaga")).addressSaga },
  { actions: CartActionTypes, load: async () => (await import("../cart/cartSaga")).cartSaga },
  // The groceries' home waits for its cart, so its worker doesn't come later.
  { actions: GroceryCartActionTypes, saga: groceryCartSaga },
  {
    actions: GroceryCheckoutActionTypes,
    // The promise rejects if the module can't be loaded, so whoever calls this has to deal with
    // that as well as with the saga.
    load: async () =>
      (await import("../../marketplaces/daily/checkout/groceryCheckoutSaga")).groceryCheckoutSaga,
  },
  {
    actions: DailyPaymentMethodActionTypes,
    load: async () =>
      (await import("../../marketplaces/daily/first/payment/dailyPaymentMethodWorker"))
        .dailyPaymentMethodWorker,
  },
  {
    actions: InstantCartActionTypes,
    load: async () => (await import("../../marketplaces/instant/cart/instantCartSaga")).instantCartSaga,
  },
  {
    actions: InstantCatalogActionTypes,
    load: async () =>
      (await import("../../marketplaces/instant/catalog/instantCatalogSaga")).instantCatalogSaga,
  },
  {
    actions: InstantConfigActionTypes,
    // The whoami saga asks for this configuration after an answer for the instant marketplace,
    // except while the app is starting, so that request can be what brings this worker.
    load: async () => (await import("../../marketplaces/instant/config/instantConfigSaga")).instantConfigSaga,
  },
  {
    actions: MoneyInfoActionTypes,
    load: async () => (await import("../../marketplaces/money/moneyInfoSaga")).moneyInfoSaga,
  },
  {
    // Its baskets are in no slice, but have an owner, too.
    actions: {
      CART_CLEAR: CartActionTypes.CART_CLEAR,
      STORE_RESET_ALL: StoreActionTypes.STORE_RESET_ALL,
    },
    // Only these two types are picked, so other cart actions don't bring this worker. Both are
    // listened to elsewhere, too: clearing the cart also belongs to the cart's own entry, and a
    // basket's followOwner forgets on the one and leaves on the other.
    load: async () => (await import("../../marketplaces/hastio/basket/storeBasketsSaga")).storeBasketsSaga,
  },
  {
    actions: FoodFavoritesActionTypes,
    load: async () => (await import("../../marketplaces/food/foodFavoritesSaga")).foodFavoritesSaga,
  },
  {
    actions: PurchasedProductsTypes,
    load: async () => (await import("../catalog/purchasedProductsSaga")).purchasedProductsSaga,
  },
  {
    actions: BackInStockSubscriptionActionTypes,
    load: async () => (await import("../product/backInStockSubscriptionSaga")).backInStockSubscriptionSaga,
  },
  {
    actions: WishlistActionTypes,
    load: async () => (await import("../wishlist/wishlistSaga")).wishlistSaga,
  },
  { actions: SearchActionTypes, load: async () => (await import("../search/searchSaga")).searchSaga },
  {
    actions: CategoriesActionTypes,
    load: async () => (await import("../categories/categoriesSaga")).categoriesSaga,
  },
  {
    actions: SmartAssistActionTypes,
    load: async () => (await import("../help/smartAssistSaga")).smartAssistSaga,
  },
  {
    actions: CustomerActionTypes,
    // The second entry for the customer's actions, next to customerSaga. The two are loaded
    // independently, so neither entry can stand in for the other, and merging the list into a map
    // by action types would lose one.
    load: async () => (await import("../ordering/leftOrdersSaga")).leftOrdersSaga,
  },
  { actions: ZURActionTypes, load: async () => (await import("../game/zurSaga")).zurSaga },
  {
    actions: WalletTopUpActionTypes,
    load: async () => (await import("../wallet/walletSaga")).walletSaga,
  },
];
