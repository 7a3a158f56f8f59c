import { texts as groceryAccount } from "../../marketplaces/daily/account/texts";
import { texts as groceryAddress } from "../../marketplaces/daily/address/texts";
import { texts as groceryCarousels } from "../../marketplaces/daily/carousels/texts";
import { texts as groceryCart } from "../../marketplaces/daily/cart/texts";
import { texts as groceryCategories } from "../../marketplaces/daily/categories/texts";
import { texts as groceryCheckout } from "../../marketplaces/daily/checkout/texts";
import { texts as groceryComplaints } from "../../marketplaces/daily/complaints/texts";
import { texts as groceryFilters } from "../../marketplaces/daily/filters/texts";
import { texts as firstGroceryCart } from "../../marketplaces/daily/first/cart/texts";
import { texts as firstGroceryHome } from "../../marketplaces/daily/first/home/texts";
import { texts as firstGroceryOrders } from "../../marketplaces/daily/first/orders/texts";
import { texts as firstGroceryPayment } from "../../marketplaces/daily/first/payment/texts";
import { texts as firstGroceryProduct } from "../../marketplaces/daily/first/product/texts";
import { texts as firstGrocerySlots } from "../../marketplaces/daily/first/slots/texts";
import { texts as firstGrocerySubscriptions } from "../../marketplaces/daily/first/subscriptions/texts";
import { texts as groceryListing } from "../../marketplaces/daily/listing/texts";
import { texts as groceryNotices } from "../../marketplaces/daily/notices/texts";
import { texts as groceryOrders } from "../../marketplaces/daily/orders/texts";
import { texts as groceryProduct } from "../../marketplaces/daily/product/texts";
import { texts as grocerySlots } from "../../marketplaces/daily/slots/texts";
import { texts as daily } from "../../marketplaces/daily/texts";
import { texts as foodPoints } from "../../marketplaces/food/bankPoints/texts";
import { texts as foodCheckout } from "../../marketplaces/food/checkout/texts";
import { texts as foodHelp } from "../../marketplaces/food/help/texts";
import { texts as foodLocation } from "../../marketplaces/food/location/texts";
import { texts as foodMenu } from "../../marketplaces/food/menu/texts";
import { texts as foodNotices } from "../../marketplaces/food/notices/texts";
import { texts as foodOffers } from "../../marketplaces/food/offers/texts";
import { texts as foodOrders } from "../../marketplaces/food/orders/texts";
import { texts as foodRating } from "../../marketplaces/food/rating/texts";
import { texts as foodRestaurant } from "../../marketplaces/food/restaurant/texts";
import { texts as foodSummary } from "../../marketplaces/food/summary/texts";
import { texts as food } from "../../marketplaces/food/texts";
import { texts as foodTracking } from "../../marketplaces/food/tracking/texts";
import { texts as foodVip } from "../../marketplaces/food/vip/texts";
import { texts as hastioAccount } from "../../marketplaces/hastio/account/texts";
import { texts as hastioBasket } from "../../marketplaces/hastio/basket/texts";
import { texts as hastioCheckout } from "../../marketplaces/hastio/checkout/texts";
import { texts as hastioDetails } from "../../marketplaces/hastio/details/texts";
import { texts as hastioOrders } from "../../marketplaces/hastio/orders/texts";
import { texts as hastioPayment } from "../../marketplaces/hastio/payment/texts";
import { texts as hastioProfile } from "../../marketplaces/hastio/profile/texts";
import { texts as hastioReplacement } from "../../marketplaces/hastio/replacement/texts";
import { texts as hastioSearch } from "../../marketplaces/hastio/search/texts";
import { texts as hastio } from "../../marketplaces/hastio/texts";
import { texts as hastioTracking } from "../../marketplaces/hastio/tracking/texts";
import { texts as instantBuyAgain } from "../../marketplaces/instant/buyAgain/texts";
import { texts as instantCart } from "../../marketplaces/instant/cart/texts";
import { texts as instantFilters } from "../../marketplaces/instant/filters/texts";
import { texts as instantHelp } from "../../marketplaces/instant/help/texts";
import { texts as instantOrders } from "../../marketplaces/instant/orders/texts";
import { texts as instantRating } from "../../marketplaces/instant/rating/texts";
import { texts as instantReferrals } from "../../marketplaces/instant/referrals/texts";
import { texts as instantSheets } from "../../marketplaces/instant/sheets/texts";
import { texts as instant } from "../../marketplaces/instant/texts";
import { texts as instantTips } from "../../marketplaces/instant/tips/texts";
import { texts as instantTracking } from "../../marketplaces/instant/tracking/texts";
import { texts as money } from "../../marketplaces/money/texts";
import { texts as account } from "../account/texts";
import { texts as address } from "../address/texts";
import { texts as cart } from "../cart/texts";
import { texts as filters } from "../catalog/filters/texts";
import { texts as listing } from "../catalog/listing/texts";
import { texts as categories } from "../categories/texts";
import { firstTexts as firstCheckout } from "../checkout/firstTexts";
import { texts as checkout } from "../checkout/texts";
import { texts as claims } from "../claims/texts";
import { texts as delivery } from "../delivery/texts";
import { texts as engagement } from "../engagement/texts";
import { leagueTexts } from "../game/leagueTexts";
import { texts as game } from "../game/texts";
import { texts as gamecards } from "../gamecards/texts";
import { texts as giftcards } from "../giftcards/texts";
import { texts as help } from "../help/texts";
import type { Texts } from "../i18n/Texts";
import { texts as membership } from "../membership/texts";
import { texts as ordering } from "../ordering/texts";
import { texts as orders } from "../orders/texts";
import { texts as tracking } from "../orders/trackingTexts";
import { texts as payment } from "../payment/texts";
import { texts as product } from "../product/texts";
import { texts as returns } from "../returns/texts";
import { texts as reviews } from "../reviews/texts";
import { texts as tradeIn } from "../tradeIn/texts";
import { texts as wallet } from "../wallet/texts";
import { texts as webview } from "../webview/texts";
import { texts as wheel } from "../wheel/texts";
import { texts as wishlist } from "../wishlist/texts";
import { firstTexts } from "./first";

/** All texts, also those that the start has already. */
export const texts: readonly Texts[] = [
  ...firstTexts,
  account,
  address,
  cart,
  filters,
  listing,
  categories,
  checkout,
  firstCheckout,
  claims,
  delivery,
  daily,
  firstGroceryOrders,
  groceryFilters,
  groceryListing,
  groceryProduct,
  groceryOrders,
  groceryComplaints,
  groceryAccount,
  groceryAddress,
  groceryCart,
  groceryCheckout,
  grocerySlots,
  firstGroceryCart,
  firstGroceryProduct,
  firstGrocerySlots,
  firstGroceryHome,
  firstGroceryPayment,
  firstGrocerySubscriptions,
  groceryNotices,
  groceryCategories,
  groceryCarousels,
  engagement,
  food,
  foodCheckout,
  foodPoints,
  foodLocation,
  foodRestaurant,
  foodHelp,
  foodMenu,
  foodOrders,
  foodRating,
  foodNotices,
  foodOffers,
  foodVip,
  foodSummary,
  foodTracking,
  game,
  leagueTexts,
  gamecards,
  giftcards,
  hastioAccount,
  hastioBasket,
  hastioCheckout,
  hastioDetails,
  hastioOrders,
  hastioPayment,
  hastioProfile,
  hastioSearch,
  hastioReplacement,
  hastioTracking,
  hastio,
  help,
  instant,
  instantBuyAgain,
  instantCart,
  instantFilters,
  instantReferrals,
  instantSheets,
  instantTips,
  instantTracking,
  money,
  instantOrders,
  instantHelp,
  instantRating,
  membership,
  product,
  ordering,
  orders,
  tracking,
  payment,
  returns,
  reviews,
  tradeIn,
  wallet,
  webview,
  wheel,
  wishlist,
];
