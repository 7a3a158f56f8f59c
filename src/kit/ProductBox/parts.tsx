/*
 * Holds the pieces that several tiles share: the width for a given number per row, a text badge,
 * the star rating and the picture with its overlays. Each piece copes with missing data by drawing
 * nothing or falling back, so tiles can pass fields of a hit straight in. TilePicture stacks its
 * layers by order of drawing, and puts the caller's children between the tint and the sold-out
 * strip. In a listing it swaps the single picture for a slider over all image keys.
 */
import type { ReactNode } from "react";
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { getScoreRating } from "../../utils/getScoreRating";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { Image } from "../Image";
import { ImageCDN } from "../ImageCDN";
import { ImageSlider } from "../ImageSlider";
import { Text } from "../Text";
import type { CatalogHit } from "./CatalogHit";
import type { ProductTileProps } from "./ProductBoxProps";

/** Of a tile whose list says how many share a row, and perhaps a side bar, rather than a width. */
export const widthInRow = ({
  numPerRow,
  displayType,
}: Pick<ProductTileProps, "numPerRow" | "displayType">) =>
  numPerRow
    ? { width: ThemeManager.metrics.productBoxVerticalWidth(numPerRow, displayType === "sideBar") }
    : undefined;

/**
 * The colours are optional and override the white on black of the style sheet.
 */
interface BadgeProps {
  text: string | undefined;
  color?: string;
  background?: string;
  style?: StyleProp<ViewStyle>;
}

export function Badge({ text, color, background, style }: BadgeProps) {
  // Covers undefined and the empty string, so callers need no check of their own.
  if (!text) return null;
  return (
    <View style={[styles.badge, background ? { backgroundColor: background } : null, style]}>
      <Text style={[styles.badgeText, color ? { color } : null]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Both numbers go through toAmount before they are tested. Without a value, or with a value of 0,
 * nothing is drawn, even if there is a count; without a count only the score is shown.
 */
export function Rating({ rating }: { rating: CatalogHit["product_rating"] }) {
  const value = toAmount(rating?.value);
  const count = toAmount(rating?.count);
  if (!value) return null;
  return (
    <View style={styles.rating}>
      <Image source={ThemeManager.icons.star()} style={styles.star} />
      <Text style={styles.score}>{getScoreRating(value)}</Text>
      {count ? <Text style={styles.count}>({shortCount(count)})</Text> : null}
    </View>
  );
}

/**
 * Shortens counts from 1000 on to one decimal of a thousand, rounded down so that it never
 * overstates: 999 stays "999", 1000 gives "1K", and 1290 gives 12 / 10, so "1.2K". There is no
 * step for millions: 1000000 gives "1000K".
 */
const shortCount = (count: number) =>
  count < 1000 ? String(count) : `${(Math.floor(count / 100) / 10).toString()}K`;

/** All pictures of a product, side by side. */
function TilePictures({ item, keys }: { item: CatalogHit; keys: readonly string[] }) {
  // Read without a number per row, so it is the default tile width. The slider and the slides
  // share this one number; change it for both. The image keys serve as React keys, so they should
  // differ within one product.
  const width = ThemeManager.metrics.productBoxVerticalWidth();
  return (
    <ImageSlider
      itemWidth={width}
      views={keys.map((key) => (
        <ImageCDN key={key} imageKey={key} style={[styles.slide, { width }]} resizeMode="contain" />
      ))}
      // On a narrow phone they would lie under the number of colours.
      pagerStyle={present(item.groups).length > 0 ? styles.dotsAside : undefined}
      trackingParams={{ sku: item.sku_config, ofc: item.offer_code }}
    />
  );
}

/**
 * What the picture needs from its tile; the children are drawn over the picture and the tint.
 */
interface TilePictureProps {
  item: CatalogHit;
  /** In a listing the other pictures can be seen as well. */
  isPLP?: boolean;
  /** Width and height; otherwise the picture takes the tile's width. */
  size?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/** The product on a quiet ground, with what the tile says over it. */
export function TilePicture({ item, isPLP, size, children }: TilePictureProps) {
  // The slider needs a listing and at least two keys. With one key or none, image_key is shown
  // instead.
  const { image_key, image_keys: keys = [] } = item;
  // Later siblings lie over earlier ones, so the order here is the stacking order. The tint covers
  // the whole picture, and without pointerEvents "none" it would catch the swipes meant for the
  // slider. A given size replaces the full-width style and its aspect ratio. The sold-out strip
  // prefers the hit's own reason over the general text.
  return (
    <View style={[styles.picture, !size && styles.wide, size as StyleProp<ViewStyle>]}>
      {isPLP && keys.length > 1 ? (
        <TilePictures item={item} keys={keys} />
      ) : (
        <ImageCDN imageKey={image_key} style={styles.photo} resizeMode="contain" />
      )}
      <View pointerEvents="none" style={styles.tint} />
      {children}
      {item.is_buyable === false ? (
        <View style={styles.soldOut}>
          <Text style={styles.soldOutText}>{item.not_buyable_reason ?? I18n.t("product_sold_out")}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The hidden overflow on picture clips the tint, the slides and the sold-out strip to its rounded
 * corners, so these need no radius of their own.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: "$blackColor",
  },
  badgeText: { fontSize: 11, fontWeight: "700", color: "$whiteColor" },

  rating: { flexDirection: "row", alignItems: "center" },
  star: { width: 12, height: 12, marginEnd: 3 },
  score: { fontSize: 12, fontWeight: "600" },
  count: { fontSize: 12, color: "$steelColor", marginStart: 2 },

  picture: { overflow: "hidden", borderRadius: 12, backgroundColor: "$ghostWhiteColor" },
  wide: { width: "100%", aspectRatio: "1 / $productBoxImageAspectRatio" },
  photo: { width: "100%", height: "100%" },
  dotsAside: { alignSelf: "flex-end", end: 8 },
  slide: { aspectRatio: "1 / $productBoxImageAspectRatio" },
  // Gives white packshots an edge against the white page.
  tint: { ...fill, backgroundColor: () => ThemeManager.colors.blackColor(0.03) },
  soldOut: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    paddingVertical: 4,
    alignItems: "center",
    backgroundColor: () => ThemeManager.colors.whiteColor(0.92),
  },
  soldOutText: { fontSize: 12, fontWeight: "600", color: "$redColor" },
});
