import { groceryCartReducer } from "../../marketplaces/daily/groceryCart";
import { foodFavorites } from "../../marketplaces/food/foodFavorites";
import { instantCartReducer } from "../../marketplaces/instant/cart/instantCart";
import { instantCatalogReducer } from "../../marketplaces/instant/catalog/instantCatalog";
import { instantConfigReducer } from "../../marketplaces/instant/config/instantConfig";
import { moneyInfoReducer } from "../../marketplaces/money/moneyInfo";
import { categoriesReducer } from "../categories/categories";
import { checkoutReducer } from "../checkout/checkout";
import { zurReducer } from "../game/zur";
import { smartAssistReducer } from "../help/smartAssist";
import { paymentCardReducer } from "../payment/paymentCard";
import { backInStockSubscriptionReducer } from "../product/backInStockSubscription";
import { searchReducer } from "../search/search";
import { WalletTopUpReducer } from "../wallet/walletTopUp";
import type { Slices } from "./createStore";
import { firstSlices } from "./first";

/** The slices of the store; one that is declared in `AppState` and missing here does not compile. */
export const slices: Slices = {
  ...firstSlices,
  foodFavorites,
  groceryCart: groceryCartReducer,
  instantCart: instantCartReducer,
  instantCatalog: instantCatalogReducer,
  checkout: checkoutReducer,
  paymentCard: paymentCardReducer,
  search: searchReducer,
  categories: categoriesReducer,
  walletTopUp: WalletTopUpReducer,
  backInStockSubscription: backInStockSubscriptionReducer,
  moneyInfo: moneyInfoReducer,
  instantConfig: instantConfigReducer,
  zur: zurReducer,
  smartAssist: smartAssistReducer,
};
