/*
 * Gathers texts, reducers and workers from many folders into three tables, without running any of
 * them. The slices and workers have the shape that `createStore` takes for its first parts; the
 * late ones are added to them by `complete`. Whatever is imported here is loaded together with
 * these tables, so each new import makes the start heavier.
 */
import { customerReducer } from "../account/customer";
import { addressReducer } from "../address/address";
import { debugLogs } from "../analytics/debugLogs";
import { cartReducer } from "../cart/cart";
import { purchasedProductsReducer } from "../catalog/purchasedProducts";
import { texts as catalog } from "../catalog/texts";
import { texts as banners } from "../cms/banners/texts";
import { texts as products } from "../cms/products/texts";
import { texts as device } from "../device/texts";
import { texts as core } from "../i18n/coreTexts";
import type { Texts } from "../i18n/Texts";
import { texts as forms } from "../kit/formTexts";
import { texts as lists } from "../kit/listTexts";
import { texts as kit } from "../kit/texts";
import { marketplaceReducer } from "../marketplace/marketplaceSlice";
import { settingsReducer } from "../marketplace/settings";
import { WhoamiActionTypes, whoamiReducer } from "../marketplace/whoami";
import { StoreInfoReducer } from "../navigation/storeInfo";
import { texts as search } from "../search/texts";
import { snackBarReducer } from "../snackbar/snackBar";
import { deferredDeeplinkReducer } from "../store/deferredDeeplink";
import { texts as stores } from "../stores/texts";
import { texts as switcher } from "../switcher/texts";
import { wishlistReducer } from "../wishlist/wishlist";
import type { Slices } from "./createStore";
import { texts as onboarding } from "./onboarding/texts";
import type { Worker } from "./serveWith";
import { whoamiSaga } from "./whoamiSaga";

// What the start and the first home need of the app's tables. Everything else comes afterwards.

export const firstTexts: readonly Texts[] = [
  core,
  kit,
  forms,
  lists,
  onboarding,
  banners,
  catalog,
  device,
  products,
  search,
  stores,
  switcher,
];

/**
 * `satisfies` checks each reducer against the state of its name and still keeps the exact keys,
 * which a type annotation would turn into optional ones. A name belongs in one table only: a late
 * slice of the same name would replace the reducer, while the state held so far would stay.
 */
export const firstSlices = {
  settings: settingsReducer,
  customer: customerReducer,
  address: addressReducer,
  cart: cartReducer,
  debugLogs,
  storeInfo: StoreInfoReducer,
  whoami: whoamiReducer,
  snackBar: snackBarReducer,
  wishlist: wishlistReducer,
  deferredDeeplink: deferredDeeplinkReducer,
  purchasedProducts: purchasedProductsReducer,
  marketplace: marketplaceReducer,
} satisfies Partial<Slices>;

/**
 * Brings its saga along, where a late worker may give a `load` function instead, so no import
 * stands between a request and its answer.
 */
export const firstWorkers: readonly Worker[] = [{ actions: WhoamiActionTypes, saga: whoamiSaga }];
