/*
 * Stacks what stands above the menu: pictures, a block with name, cuisines and facts, then the
 * sections for delivery, membership, offers, information, pickup and past orders. It keeps no
 * state and passes the restaurant or parts of it down. Sections such as `VIPRow`, `OutletLinks`
 * and `OrderAgain` draw nothing by themselves when they have nothing to say, so they are placed
 * here without a check. `OrderAgain` needs the page for its state and its turns, while `OfferRows`
 * and `OutletLinks` make do with `page.opener`.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Rating } from "../../../../src/kit/ProductBox/parts";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { FoodPriceIndicator } from "../../FoodPriceIndicator";
import type { FoodRestaurantData } from "../../FoodRestaurantData";
import type { RestaurantPage } from "../RestaurantPage";
import { DeliveryOptions } from "./DeliveryOptions";
import { DeliveryRow } from "./DeliveryRow";
import { DiscountStrip } from "./DiscountStrip";
import { OfferRows } from "./OfferRows";
import { OrderAgain } from "./OrderAgain";
import { OutletLinks } from "./OutletLinks";
import { RestaurantPictures } from "./RestaurantPictures";
import { TopBox } from "./TopBox";
import { VIPRow } from "./VIPRow";

function Fact({ icon, text }: { icon: ImageSource; text: string }) {
  return (
    <View style={styles.fact}>
      <Image source={icon} style={styles.factIcon} />
      <Text style={styles.factText}>{text}</Text>
    </View>
  );
}

function Facts({ restaurant }: { restaurant: FoodRestaurantData }) {
  const { ratingScore, minutesToDeliver, priceRange } = restaurant;
  // A value of 0 counts as missing, just like undefined. With all three missing the row is left
  // out, or its margin and the gap of the title block would still take up space.
  if (!ratingScore && !minutesToDeliver && !priceRange) return null;
  // A score of 0 reaches `Rating` as undefined, not as a value of 0.
  return (
    <View style={styles.facts}>
      <Rating rating={ratingScore ? { value: ratingScore } : undefined} />
      {minutesToDeliver ? (
        <Fact
          icon={ThemeManager.icons.orderDetailClock()}
          text={`${minutesToDeliver} ${I18n.t("food_delivery_range_mins")}`}
        />
      ) : null}
      <FoodPriceIndicator price={priceRange} />
    </View>
  );
}

/** What a restaurant has to say before its menu. */
export function RestaurantHeader({
  page,
  restaurant,
}: {
  page: RestaurantPage;
  restaurant: FoodRestaurantData;
}) {
  const images = presentTexts(restaurant.images);
  const cuisines = joinWords(presentTexts(restaurant.cuisines));
  // Decides nothing but the space below the title block: 14 with a discount or past order, 24
  // without. Discounts count here whatever their type.
  const hasOffers = present(restaurant.discounts).length > 0 || present(restaurant.orderAgain).length > 0;
  // The icon decides on the whole guarantee: without its address the text isn't shown either.
  const iconUrl = restaurant.misc?.serviceGuarantee?.iconUrl;
  // Without pictures an empty view of fixed height takes their place, so that the name doesn't
  // start at the very top. `TopBox` gets the first information that has members, the restaurant's
  // own before the one in `misc`; if neither has, `find` gives undefined and the box is left out.
  return (
    <View>
      {images.length > 0 ? <RestaurantPictures images={images} /> : <View style={styles.noPicture} />}
      <View style={[styles.title, !hasOffers && styles.looseTitle]}>
        <Text accessibilityRole="header" style={styles.name}>
          {restaurant.name}
        </Text>
        {cuisines ? <Text style={styles.cuisines}>{cuisines}</Text> : null}
        <Facts restaurant={restaurant} />
        {iconUrl ? (
          <View style={styles.guarantee}>
            <Image source={{ uri: iconUrl }} style={styles.guaranteeIcon} />
            <Text style={styles.guaranteeText}>{I18n.t("food_service_guarantee")}</Text>
          </View>
        ) : null}
      </View>
      <DeliveryOptions page={page} restaurant={restaurant} />
      <DeliveryRow navigator={page.opener} restaurant={restaurant} />
      <VIPRow restaurant={restaurant} />
      <OfferRows navigator={page.opener} restaurant={restaurant} />
      <DiscountStrip navigator={page.opener} restaurant={restaurant} />
      <TopBox info={[restaurant.topBoxInfo, restaurant.misc?.topBoxInfo].find(hasMembers)} />
      <OutletLinks navigator={page.opener} restaurant={restaurant} />
      <OrderAgain page={page} orders={present(restaurant.orderAgain)} />
    </View>
  );
}

/**
 * `looseTitle` follows `title` in the style array, so its bottom padding wins.
 */
const styles = StyleSheet.create({
  noPicture: { height: "$drawBehindHeaderHeight" },
  title: { paddingHorizontal: "$edgeSpacing", paddingTop: 16, paddingBottom: 14, gap: 4 },
  looseTitle: { paddingBottom: 24 },
  name: { fontSize: 24, lineHeight: 30, fontWeight: "bold", color: "$foodChineseBlack" },
  cuisines: { fontSize: 14, color: "$foodSlateGray" },
  facts: { flexDirection: "row", alignItems: "center", gap: 14, marginTop: 4 },
  fact: { flexDirection: "row", alignItems: "center", gap: 4 },
  factIcon: { width: 15, height: 15, tintColor: "$foodSlateGray" },
  factText: { fontSize: 13, color: "$foodSlateGray" },
  guarantee: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 8 },
  guaranteeIcon: { width: 32, height: 32 },
  guaranteeText: { flex: 1, fontSize: 13, color: "$foodChineseBlack" },
});
