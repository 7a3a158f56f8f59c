/*
 * Works out the heights of the parts of a restaurant's page from its data alone, without measuring
 * anything. The methods start from a base and add fixed amounts from the tables for whatever the
 * data makes appear, so a change to how a part is drawn needs the same change here. The tables are
 * filled once, when the module loads. The methods keep no state, but the header's height also
 * depends on the clock.
 */
import { I18nManager, Platform } from "react-native";
import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import { presentTexts } from "../../../src/utils/presentTexts";
import { toAmount } from "../../../src/utils/toAmount";
import { FoodDiscountType } from "../FoodConstants";
import type { FoodDiscountData } from "../FoodDiscountData";
import type { FoodMenuCategoryData, FoodMenuItemData } from "../FoodMenuData";
import type { FoodRestaurantData } from "../FoodRestaurantData";
import { isCustomisable } from "./isCustomisable";

/** Android gives lines of Arabic more room. */
const hasTallLines = Platform.OS === "android" && I18nManager.isRTL;
/**
 * For example, tall(29.5, 42.4) is 42.4 on Android in a right-to-left layout and 29.5 on iOS, even
 * in Arabic.
 */
const tall = (height: number, arabicOnAndroid: number) => (hasTallLines ? arabicOnAndroid : height);

const header = {
  titleSpacing: 87.46,
  title: tall(29.5, 42.4),
  pictures: 177,
  line: tall(21.5, 25.1),
  serviceGuarantee: 58,
  delivery: 50,
  deliveryLine: 20,
  vipNudge: tall(45, 51.46),
  vipInfo: tall(23, 27.86),
  flashDeal: tall(48.7, 58.1),
  discount: tall(37.33, 47.33),
};
const reorder = {
  spacing: 55.66,
  title: tall(27, 38.9),
  list: tall(67.7, 83.7),
  moreItems: tall(18.7, 28.3),
};
const row = { base: 100, picture: 80, menuPicture: 20, customisable: 20, description: 60, offer: 25 };

/**
 * The older-looking field only counts when discountType is null or undefined.
 */
const kindOf = ({ discountType, type }: FoodDiscountData) => discountType ?? type;
const isInHeader = (discount: FoodDiscountData) =>
  kindOf(discount) === FoodDiscountType.ITEM_LEVEL || kindOf(discount) === FoodDiscountType.BXGY;
const isDeal = ({ categoryType }: FoodMenuCategoryData) => categoryType === "dotd";

/**
 * How high the parts of a restaurant's page are. The menu's rows are drawn at exactly these heights, so that any of
 * hundreds can be scrolled to without having been drawn.
 */
export const FoodHeightsUtil = {
  // An empty list passes every(), so it gives 0 too; one discount of another kind is enough for
  // 108.
  getDiscountsHeight: ({ discounts }: FoodRestaurantData): number =>
    present(discounts).every(isInHeader) ? 0 : 108,

  getRestaurantHeaderHeight(restaurant: FoodRestaurantData): number {
    const { misc, vipNudgeMessage, vipInfoMessage, deliveryFee } = restaurant;
    const discounts = present(restaurant.discounts);
    const has = (kind: string) => discounts.some((discount) => kindOf(discount) === kind);
    const hasFlashDeal = discounts.some(({ isFlashDeal }) => isFlashDeal);
    const hasOffers = discounts.length > 0 || present(restaurant.orderAgain).length > 0;
    // A missing or unreadable end parses to NaN, which compares as false, so the deal counts as
    // over.
    const isFlashDealOn = hasFlashDeal && Date.parse(misc?.flashDeals?.endAt ?? "") >= Date.now();

    // With regular lines the start is 29.5 + 87.46 = 116.96, or 106.96 with offers or earlier
    // orders.
    let height = header.title + header.titleSpacing - (hasOffers ? 10 : 0);
    if (presentTexts(restaurant.images).length > 0) height += header.pictures;
    if (restaurant.ratingScore || restaurant.minutesToDeliver || restaurant.priceRange) height += header.line;
    if (misc?.serviceGuarantee?.iconUrl) height += header.serviceGuarantee;
    if (presentTexts(restaurant.cuisines).length > 0) height += header.line;
    // A fee of 0 still takes its line, while no amount becomes -1 and takes none. The two extra
    // lines count only inside: 50 + 20 + 20 = 90.
    if ((toAmount(deliveryFee) ?? -1) >= 0) {
      height += header.delivery;
      if (amountOf(restaurant.longDistanceFee) > 0) height += header.deliveryLine;
      if (restaurant.deliveryInfo?.source) height += header.deliveryLine;
    }
    // Only one of the messages counts; the nudge wins when both are set.
    if (vipNudgeMessage || vipInfoMessage) height += vipNudgeMessage ? header.vipNudge : header.vipInfo;
    if (isFlashDealOn) height += header.flashDeal;
    // A kind adds its height once, however many discounts share it.
    if (has(FoodDiscountType.ITEM_LEVEL)) height += header.discount;
    if (has(FoodDiscountType.BXGY)) height += header.discount;
    return height;
  },

  getReorderSectionHeight(restaurant: FoodRestaurantData): number {
    const orders = present(restaurant.orderAgain);
    if (orders.length === 0) return 0;
    // One order with two items is enough for the extra line.
    const hasMoreItems = orders.some(({ items }) => present(items).length > 1);
    return reorder.spacing + reorder.title + reorder.list + (hasMoreItems ? reorder.moreItems : 0);
  },

  getCategoriesTabsHeight: (): number => tall(62, 70.4),

  getCategoryItemHeaderHeight: (category: FoodMenuCategoryData): number => (isDeal(category) ? 91 : 74.66),

  getCategoryItemFooterHeight: (category: FoodMenuCategoryData): number => (isDeal(category) ? 16 : 0),

  getCategoryItemHeight(item: FoodMenuItemData, isSearch = false): number {
    // Search rows are all 180 high, whatever the dish has.
    if (isSearch) return row.base + row.picture;
    const { bxgyDiscount } = item;
    if (item.image) {
      const hasLabel = !item.isOos && isCustomisable(item);
      // 200, or 220 with the label; the description and offer add nothing beside a picture.
      return row.base + row.picture + row.menuPicture + (hasLabel ? row.customisable : 0);
    }
    // Both x and y must be non-zero, unless the dish is excluded from offers. With a description
    // and an offer the row is 100 + 60 + 25 = 185.
    const hasOffer = item.isOffersExcluded || (bxgyDiscount?.x && bxgyDiscount.y);
    return row.base + (item.itemDesc ? row.description : 0) + (hasOffer ? row.offer : 0);
  },
};
