import type { Reducer } from "redux";
import { groceryCartReducer } from "../../marketplaces/daily/groceryCart";
import { foodFavorites } from "../../marketplaces/food/foodFavorites";
import { instantCartReducer } from "../../marketplaces/instant/instantCart";
import { instantCatalogReducer } from "../../marketplaces/instant/instantCatalog";
import { instantConfigReducer } from "../../marketplaces/instant/instantConfig";
import { moneyInfoReducer } from "../../marketplaces/money/moneyInfo";
import { customerReducer } from "../account/customer";
import { addressReducer } from "../address/address";
import { debugLogs } from "../analytics/debugLogs";
import { cartReducer } from "../cart/cart";
import { purchasedProductsReducer } from "../catalog/purchasedProducts";
import { categoriesReducer } from "../categories/categories";
import { checkoutReducer } from "../checkout/checkout";
import { zurReducer } from "../game/zur";
import { smartAssistReducer } from "../help/smartAssist";
import { marketplaceReducer } from "../marketplace/marketplaceSlice";
import { settingsReducer } from "../marketplace/settings";
import { whoamiReducer } from "../marketplace/whoami";
import { StoreInfoReducer } from "../navigation/storeInfo";
import { paymentCardReducer } from "../payment/paymentCard";
import { backInStockSubscriptionReducer } from "../product/backInStockSubscription";
import { searchReducer } from "../search/search";
import { snackBarReducer } from "../snackbar/snackBar";
import type { AppState } from "../store/AppState";
import { deferredDeeplinkReducer } from "../store/deferredDeeplink";
import { WalletTopUpReducer } from "../wallet/walletTopUp";
import { wishlistReducer } from "../wishlist/wishlist";

/** The slices of the store; one that is declared in `AppState` and missing here does not compile. */
export const slices: { [Name in keyof AppState]: Reducer<AppState[Name]> } = {
  settings: settingsReducer,
  customer: customerReducer,
  address: addressReducer,
  cart: cartReducer,
  checkout: checkoutReducer,
  paymentCard: paymentCardReducer,
  foodFavorites,
  search: searchReducer,
  categories: categoriesReducer,
  debugLogs,
  walletTopUp: WalletTopUpReducer,
  storeInfo: StoreInfoReducer,
  whoami: whoamiReducer,
  instantCart: instantCartReducer,
  backInStockSubscription: backInStockSubscriptionReducer,
  groceryCart: groceryCartReducer,
  snackBar: snackBarReducer,
  wishlist: wishlistReducer,
  deferredDeeplink: deferredDeeplinkReducer,
  moneyInfo: moneyInfoReducer,
  instantConfig: instantConfigReducer,
  zur: zurReducer,
  purchasedProducts: purchasedProductsReducer,
  instantCatalog: instantCatalogReducer,
  marketplace: marketplaceReducer,
  smartAssist: smartAssistReducer,
};
