/*
 * Draws a restaurant as a tile and opens its page when pressed. A single answer from isOutletOpen
 * governs both the closed overlay and the delivery badge, so the two agree. Picture and texts
 * share one Touchable, while pictureCorner is drawn after and outside it, so that its button is
 * not nested in another and its press does not open the restaurant.
 */
import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ImageCDN } from "../ImageCDN";
import { Rating } from "../ProductBox/parts";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { DeliveryBadge } from "./DeliveryBadge";
import type { FoodOutlet } from "./FoodOutlet";
import { isOutletOpen } from "./isOutletOpen";
import { openRestaurant } from "./openRestaurant";

export interface FoodRestaurantBoxProps {
  item: FoodOutlet;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  /**
   * Takes the place of the default shape, so whoever passes it has to settle the height as well.
   */
  imageSizeStyle?: StyleProp<ImageStyle>;
  /**
   * Goes to the restaurant's page as it is, and only when onPress is not given.
   */
  context?: Record<string, unknown>;
  isHomeScreen?: boolean;
  trackClick?: () => void;
  onPress?: () => void;
  /** Along the lower edge of the picture. */
  pictureFooter?: ReactNode;
  /** A button of its own, over the upper end of the picture. */
  pictureCorner?: ReactNode;
}

/** A restaurant: what it looks like, how well it is liked, and how soon it can be here. */
export function FoodRestaurantBox(props: FoodRestaurantBoxProps) {
  const {
    item,
    navigator,
    style,
    imageSizeStyle,
    context,
    isHomeScreen,
    trackClick,
    onPress,
    pictureFooter,
    pictureCorner,
  } = props;
  // Much of an outlet may be missing. A score of 0 counts as no rating, and the last line drops
  // absent parts before joining: "$$", "Burgers" and "Free delivery" give "$$ · Burgers · Free
  // delivery", and without a price no dot is left in front.
  const { name, cuisines, tag, ratingScore, ratingCount, priceRange, delivery } = item;
  // A missing code means open. When this is false the badge draws nothing, even if the outlet has
  // a time or an icon.
  const isOperating = isOutletOpen(item);
  const open = () => {
    // Runs before either way of opening, so a press is counted whether or not the caller handles
    // it.
    trackClick?.();
    // Returns here, so that a press the caller handles does not push the restaurant's page as
    // well.
    if (onPress) return onPress();
    // campaignId is undefined for an outlet without an ad.
    openRestaurant(navigator, {
      outletCode: item.outletCode,
      context,
      sourceIsHomeScreen: isHomeScreen,
      campaignId: item.ad?.id,
    });
  };
  // The order inside the picture matters, as later parts lie over earlier ones: the tag and the
  // footer stay readable on top of the closed overlay. The logo stands in only when bannerImageKey
  // is null or undefined.
  return (
    <View style={[styles.box, style]}>
      <Touchable accessibilityLabel={undefined} onPress={open} activeOpacity={0.8}>
        <View style={[styles.banner, !imageSizeStyle && styles.wide, imageSizeStyle as StyleProp<ViewStyle>]}>
          <ImageCDN
            imageKey={item.bannerImageKey ?? item.logoImageKey}
            type="foodOutletBanner"
            style={styles.picture}
            resizeMode="cover"
          />
          {isOperating ? null : (
            <View style={styles.closed}>
              <Text style={styles.closedText}>{I18n.t("food_closed")}</Text>
            </View>
          )}
          {tag ? (
            <View style={styles.tag}>
              <Text style={styles.tagText} numberOfLines={1}>
                {tag}
              </Text>
            </View>
          ) : null}
          <View style={styles.bottom}>
            <View style={styles.delivery}>
              <DeliveryBadge isOperating={isOperating} iconUrl={delivery?.iconUrl} time={delivery?.time} />
            </View>
            {pictureFooter}
          </View>
        </View>
        <View style={styles.row}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Rating rating={ratingScore ? { value: ratingScore, count: ratingCount } : undefined} />
        </View>
        <Text style={styles.quiet} numberOfLines={1}>
          {[priceRange, joinWords(cuisines), delivery?.tag].filter(Boolean).join(" · ")}
        </Text>
      </Touchable>
      {pictureCorner ? <View style={styles.corner}>{pictureCorner}</View> : null}
    </View>
  );
}

/**
 * The banner clips what it holds, so picture and overlay follow its round corners. wide derives
 * the height from the width: 300 across gives 150. Tag and corner are placed by start and end,
 * which swap sides in right-to-left layouts. The name takes the room that the rating leaves and is
 * cut when it is longer.
 */
const styles = StyleSheet.create({
  box: { minWidth: 0 },
  banner: { overflow: "hidden", borderRadius: 12, backgroundColor: "$foodLightGray" },
  wide: { width: "100%", aspectRatio: 2 },
  picture: { width: "100%", height: "100%" },
  closed: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(23, 24, 29, 0.6)",
  },
  closedText: { fontWeight: "bold", fontSize: 14, color: "$whiteColor" },
  tag: {
    position: "absolute",
    top: 8,
    start: 8,
    maxWidth: "75%",
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: "#C92C39",
  },
  tagText: { fontSize: 12, fontWeight: "700", color: "$whiteColor" },
  corner: { position: "absolute", top: 0, end: 0 },
  bottom: { position: "absolute", bottom: 0, start: 0, end: 0 },
  delivery: { flexDirection: "row", justifyContent: "flex-end", margin: 8 },
  row: { flexDirection: "row", alignItems: "center", marginTop: 8, marginBottom: 2 },
  name: { flex: 1, marginEnd: 8, fontSize: "$appFontBody", fontWeight: "700", color: "$foodChineseBlack" },
  quiet: { fontSize: 13, color: "$foodSlateGray" },
});
