import { FoodFavoritesActions } from "../../marketplaces/food/FoodFavoritesActions";
import { FoodHomeOverlaysQueue } from "../../marketplaces/food/FoodHomeOverlaysQueue";
import { FoodZendeskChat } from "../../marketplaces/food/FoodZendeskChat";
import { CustomerActions } from "../account/CustomerActions";
import { LocationProviderV2 } from "../address/LocationProviderV2";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { PurchasedProductsActions } from "../catalog/purchasedProducts";
import { ImageCache } from "../device/ImageCache";
import { StoreRating } from "../device/StoreRating";
import { SmartAssistActions } from "../help/SmartAssistActions";
import { ProductBoxHelper } from "../kit/ProductBox";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { onceInFront } from "../navigation/onceInFront";
import { BackInStockSubscriptionActions } from "../product/BackInStockSubscriptionActions";
import { SearchActions } from "../search/SearchActions";
import { CustomerState } from "../store/states";
import { HeaderNudgesUtil } from "../switcher/HeaderNudgesUtil";
import { emoji } from "../theme/art/emoji";
import { WishlistActions } from "../wishlist/WishlistActions";
import type { HomeContext } from "./HomeContext";

const UNTIL_NUDGE = 500;
const UNTIL_FOOD_OVERLAYS = 200;
const UNTIL_PREPARED = 1000;

/** What customers see of their account, at the start and whenever they come back. */
export function loadAccountBlocks({ store }: HomeContext): void {
  store.dispatch(CustomerActions.getCustomerLoyalty());
  store.dispatch(CustomerActions.getAccountBanners());
  store.dispatch(SmartAssistActions.getHelpEntryPoints());
}

/** Invites the customer into another marketplace, unless another screen is in front by then. */
export function presentNudge({ navigator, store }: HomeContext): void {
  const whoami = store.getState().whoami.data;
  setTimeout(() => {
    if (navigator.screenIsCurrentlyVisible()) onceInFront(navigator, () => HeaderNudgesUtil.present(whoami));
  }, UNTIL_NUDGE);
}

/** After a long absence the customer starts again in the default marketplace. */
export function leaveIdleMarketplace({ store }: HomeContext): void {
  void Marketplace.switchToDefaultMarketPlace(store.getState().whoami.data);
}

function trackAbTests({ store }: HomeContext): void {
  const tests = ExperienceUtil.getAbTestData(store.getState().whoami.data);
  if (Object.keys(tests).length > 0) AnalyticsZAT.track("whoami_ab_config", { abc: tests });
}

function startMainShop({ navigator, store }: HomeContext): void {
  void ProductBoxHelper.clearFlyoutSession();
  if (store.getState().customer.status !== CustomerState.SIGNED_IN) return;
  store.dispatch(WishlistActions.getWishlists());
  store.dispatch(BackInStockSubscriptionActions.getSubscribedSkuList());
  store.dispatch(PurchasedProductsActions.getPurchasedProductsForLastYear());
  // Nothing on the home waits for it.
  import("./remindOfReviews").then(
    ({ remindOfReviews }) => remindOfReviews(navigator),
    () => undefined,
  );
}

function startFood({ navigator, store }: HomeContext): void {
  const { whoami, settings } = store.getState();
  const invite = () => HeaderNudgesUtil.present(whoami.data, FoodHomeOverlaysQueue.runNext);
  FoodHomeOverlaysQueue.enqueue(onceInFront, undefined, [navigator, invite]);
  FoodZendeskChat.init();
  store.dispatch(SearchActions.getPresearchCMSFood());
  setTimeout(FoodHomeOverlaysQueue.start, UNTIL_FOOD_OVERLAYS);
  const errorStatus = LocationProviderV2.lastErrorState;
  if (errorStatus && !settings.abTests.gps_popup?.config?.gps_popup_disabled) {
    const passProps = { errorStatus };
    const ask = () => void navigator.showOverlay({ screen: "zarn.FoodLocationDisabledScreen", passProps });
    onceInFront(navigator, ask);
  }
}

/** What only some homes do at their start. */
const own: { readonly [Key in MarketplaceKey]?: (home: HomeContext) => void } = {
  zarn: startMainShop,
  food: startFood,
};

/** Where the app's code comes over the network: what most presses open, and the plug that tells of a lost connection. */
function prepareForPresses(): void {
  void Promise.allSettled([import("../cms/DynamicLoaderScreen"), emoji["1f50c"]()]);
}

/** The first home since the app was started tells how long the customer was away. A home that is built again doesn't. */
let isFreshStart = true;

/** What the app does once its home is there. */
export function startUp(home: HomeContext, skipHeaderNudge = false): void {
  if (!skipHeaderNudge && !Marketplace.isFood()) presentNudge(home);
  loadAccountBlocks(home);
  StoreRating.initAndroid();
  trackAbTests(home);
  home.store.dispatch(FoodFavoritesActions.getFavoritesCodes());
  own[Marketplace.getSelectedMarketplace()]?.(home);
  if (isFreshStart) leaveIdleMarketplace(home);
  isFreshStart = false;
  void ImageCache.preloadExperienceSwitcherImages();
  setTimeout(prepareForPresses, UNTIL_PREPARED);
}
