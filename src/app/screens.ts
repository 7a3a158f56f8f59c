/*
 * Gathers the screens of the shared areas and of the marketplaces into one read-only list, so that
 * whoever takes the list needs no import per area. Each area exports its set under the same name,
 * `screens`, which is why each import is renamed after its marketplace and area. Control does not
 * branch here: the list is built once, when the module is first evaluated, from sets that must
 * already exist by then. A screens module that imported this list back would close an import cycle
 * and could be read before it is ready. Some sets pass through `withModules` on their way in, the
 * others go in as they are.
 */
import { screens as groceryAccount } from "../../marketplaces/daily/account/screens";
import { screens as groceryAddress } from "../../marketplaces/daily/address/screens";
import { screens as groceryCart } from "../../marketplaces/daily/cart/screens";
import { screens as groceryCategories } from "../../marketplaces/daily/categories/screens";
import { screens as groceryCheckout } from "../../marketplaces/daily/checkout/screens";
import { screens as groceryComplaints } from "../../marketplaces/daily/complaints/screens";
import { screens as groceryFilters } from "../../marketplaces/daily/filters/screens";
import { screens as firstGroceryCart } from "../../marketplaces/daily/first/cart/screens";
import { screens as firstGroceryHome } from "../../marketplaces/daily/first/home/screens";
import { screens as firstGroceryOrders } from "../../marketplaces/daily/first/orders/screens";
import { screens as firstGroceryPayment } from "../../marketplaces/daily/first/payment/screens";
import { screens as firstGroceryProduct } from "../../marketplaces/daily/first/product/screens";
import { screens as firstGrocerySlots } from "../../marketplaces/daily/first/slots/screens";
import { screens as firstGrocerySubscriptions } from "../../marketplaces/daily/first/subscriptions/screens";
import { screens as groceryNotices } from "../../marketplaces/daily/notices/screens";
import { screens as groceryOrders } from "../../marketplaces/daily/orders/screens";
import { screens as groceryProduct } from "../../marketplaces/daily/product/screens";
import { screens as daily } from "../../marketplaces/daily/screens";
import { screens as grocerySlots } from "../../marketplaces/daily/slots/screens";
import { screens as foodPoints } from "../../marketplaces/food/bankPoints/screens";
import { screens as foodCheckout } from "../../marketplaces/food/checkout/screens";
import { screens as foodHelp } from "../../marketplaces/food/help/screens";
import { screens as foodMenu } from "../../marketplaces/food/menu/screens";
import { screens as foodOffers } from "../../marketplaces/food/offers/screens";
import { screens as foodOrders } from "../../marketplaces/food/orders/screens";
import { screens as foodRating } from "../../marketplaces/food/rating/screens";
import { screens as foodRestaurant } from "../../marketplaces/food/restaurant/screens";
import { screens as food } from "../../marketplaces/food/screens";
import { screens as foodSummary } from "../../marketplaces/food/summary/screens";
import { screens as foodTracking } from "../../marketplaces/food/tracking/screens";
import { screens as foodVip } from "../../marketplaces/food/vip/screens";
import { screens as hastio } from "../../marketplaces/hastio/screens";
import { screens as instantAccount } from "../../marketplaces/instant/account/screens";
import { screens as instantBuyAgain } from "../../marketplaces/instant/buyAgain/screens";
import { screens as instantCart } from "../../marketplaces/instant/cart/screens";
import { screens as instantFilters } from "../../marketplaces/instant/filters/screens";
import { screens as instantHelp } from "../../marketplaces/instant/help/screens";
import { screens as instantOrders } from "../../marketplaces/instant/orders/screens";
import { screens as instantRating } from "../../marketplaces/instant/rating/screens";
import { screens as instantReferrals } from "../../marketplaces/instant/referrals/screens";
import { screens as instant } from "../../marketplaces/instant/screens";
import { screens as instantSheets } from "../../marketplaces/instant/sheets/screens";
import { screens as instantTips } from "../../marketplaces/instant/tips/screens";
import { screens as instantTracking } from "../../marketplaces/instant/tracking/screens";
import { screens as money } from "../../marketplaces/money/screens";
import { screens as account } from "../account/screens";
import { screens as address } from "../address/screens";
import { screens as cart } from "../cart/screens";
import { screens as filters } from "../catalog/filters/screens";
import { screens as categories } from "../categories/screens";
import { screens as checkout } from "../checkout/screens";
import { screens as claims } from "../claims/screens";
import { screens as cms } from "../cms/screens";
import { screens as config } from "../config/screens";
import { screens as game } from "../game/screens";
import { screens as gamecards } from "../gamecards/screens";
import { screens as giftcards } from "../giftcards/screens";
import { screens as help } from "../help/screens";
import { screens as home } from "../home/screens";
import { screens as kit } from "../kit/screens";
import { screens as membership } from "../membership/screens";
import type { Screens } from "../navigation/screens";
import { screens as orders } from "../orders/screens";
import { screens as payment } from "../payment/screens";
import { screens as product } from "../product/screens";
import { screens as returns } from "../returns/screens";
import { screens as reviews } from "../reviews/screens";
import { screens as search } from "../search/screens";
import { screens as stores } from "../stores/screens";
import { screens as switcher } from "../switcher/screens";
import { screens as tradeIn } from "../tradeIn/screens";
import { screens as wallet } from "../wallet/screens";
import { screens as webview } from "../webview/screens";
import { screens as wheel } from "../wheel/screens";
import { screens as wishlist } from "../wishlist/screens";
import { withModules } from "./withModules";

/**
 * A new area needs both its import and an entry here. The type asks only that each entry is a
 * `Screens`, so an area left out of the array is no type error, unlike a slice missing from
 * `slices`. Keep the `withModules` wrapper on the entries that have it when moving them. It can
 * take a part of a set as well: `account` stands here whole, and right after it `AccountScreen`
 * alone comes again in wrapped form. That name therefore occurs in two entries, so keep their
 * order: whoever spreads the entries into one object in turn ends with the wrapped one.
 */
export const screens: readonly Screens[] = [
  kit,
  switcher,
  account,
  withModules({ AccountScreen: account.AccountScreen }),
  config,
  webview,
  withModules(cms),
  categories,
  withModules(home),
  address,
  withModules(search),
  stores,
  withModules(wishlist),
  product,
  daily,
  firstGroceryOrders,
  groceryFilters,
  groceryProduct,
  groceryOrders,
  groceryComplaints,
  groceryAccount,
  groceryAddress,
  groceryCart,
  groceryCheckout,
  withModules(grocerySlots),
  withModules(firstGroceryCart),
  firstGroceryProduct,
  firstGrocerySlots,
  firstGroceryHome,
  firstGroceryPayment,
  firstGrocerySubscriptions,
  groceryNotices,
  withModules(groceryCategories),
  withModules(instant),
  instantBuyAgain,
  withModules(instantCart),
  instantFilters,
  withModules(instantAccount),
  instantReferrals,
  instantSheets,
  instantTips,
  withModules(instantTracking),
  instantOrders,
  instantHelp,
  instantRating,
  money,
  withModules(food),
  foodCheckout,
  foodPoints,
  foodHelp,
  foodMenu,
  foodOrders,
  foodRating,
  foodOffers,
  foodRestaurant,
  foodSummary,
  foodVip,
  withModules(foodTracking),
  withModules(game),
  hastio,
  gamecards,
  giftcards,
  filters,
  withModules(cart),
  help,
  withModules(membership),
  checkout,
  orders,
  returns,
  reviews,
  claims,
  payment,
  wallet,
  tradeIn,
  wheel,
];
