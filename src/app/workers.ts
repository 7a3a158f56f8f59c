import { groceryCartSaga } from "../../marketplaces/daily/groceryCartSaga";
import { foodFavoritesSaga } from "../../marketplaces/food/foodFavoritesSaga";
import { instantCartSaga } from "../../marketplaces/instant/instantCartSaga";
import { customerSaga } from "../account/customerSaga";
import { addressSaga } from "../address/addressSaga";
import { cartSaga } from "../cart/cartSaga";
import { purchasedProductsSaga } from "../catalog/purchasedProductsSaga";
import { categoriesSaga } from "../categories/categoriesSaga";
import { checkoutSaga } from "../checkout/checkoutSaga";
import { smartAssistSaga } from "../help/smartAssistSaga";
import { leftOrdersSaga } from "../ordering/leftOrdersSaga";
import { paymentCardSaga } from "../payment/paymentCardSaga";
import { backInStockSubscriptionSaga } from "../product/backInStockSubscriptionSaga";
import { searchSaga } from "../search/searchSaga";
import { wishlistSaga } from "../wishlist/wishlistSaga";
import { whoamiSaga } from "./whoamiSaga";

/** Each subscribes to its request actions once and serves them for the life of the process. */
export const workers = [
  whoamiSaga,
  customerSaga,
  paymentCardSaga,
  checkoutSaga,
  addressSaga,
  cartSaga,
  groceryCartSaga,
  instantCartSaga,
  foodFavoritesSaga,
  purchasedProductsSaga,
  backInStockSubscriptionSaga,
  wishlistSaga,
  searchSaga,
  categoriesSaga,
  smartAssistSaga,
  leftOrdersSaga,
];
