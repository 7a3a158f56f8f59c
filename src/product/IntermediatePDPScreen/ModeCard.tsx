/*
 * Draws a pressable card for one other way of delivery, with picture, title, estimate, price and
 * arrow. The mode selects the picture and the title, and hasMap adds a faded map behind them. The
 * card keeps no state: which cards there are and what a press does is decided by the parent.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import type { DeliveryAlternative } from "../../kit/ProductBox/CatalogHit";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { currentPrice } from "../../utils/currentPrice";
import type { ModeRow } from "./modes";

/**
 * The mode and hasMap are spread in from a row of modesOf; the screen adds the rest.
 */
interface Props extends ModeRow {
  /**
   * Looked up in the hit by mode, where the field is optional, so every read of it below allows
   * for undefined.
   */
  alternative: DeliveryAlternative | undefined;
  onPress: () => void;
}

/**
 * A new mode needs an entry here and in the table of pictures below, or the lookups by mode no
 * longer type-check.
 */
const titles = {
  instant: "flyout_instant",
  dartex: "flyout_dartex",
  express: "flyout_express",
} as const;

/** One more way to get a product: how soon, for how much, and the way there. */
export function ModeCard({ mode, hasMap, alternative, onPress }: Props) {
  const { icons, images } = ThemeManager;
  // The table holds functions, not images: only the one that was picked is called, at picture()
  // below.
  const picture = { instant: images.instantAboveMapImage, dartex: images.dartex, express: icons.foodBolt }[
    mode
  ];
  // Undefined leaves the whole price out, while the card itself stays and can be pressed.
  const price = currentPrice(alternative?.price, alternative?.sale_price);
  const title = I18n.t(titles[mode]);
  // The map comes first, so it lies behind the rest, and it takes no touches, so a press on it
  // still reaches the card. The express card is the one with a plain white ground.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      style={[styles.card, mode === "express" && styles.plain]}
    >
      {hasMap ? (
        <View pointerEvents="none" style={styles.map}>
          <Image source={images.mapBGImage()} resizeMode="cover" style={styles.mapPicture} />
          <View style={styles.fade} />
        </View>
      ) : null}
      <Image source={picture()} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <HtmlView value={alternative?.estimation_text} stylesheet={{ p: styles.estimate }} />
      </View>
      {price === undefined ? null : <Price price={price} style={styles.price} />}
      <Image source={icons.arrowRight()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The hidden overflow cuts the map to the card's round corners, and the fade is a white layer of
 * 0.6 between the map and the text.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 72,
    marginBottom: 10,
    paddingHorizontal: 12,
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
    overflow: "hidden",
    backgroundColor: "$lightOrangeColor",
  },
  plain: { backgroundColor: "$whiteColor" },
  map: fill,
  mapPicture: { width: "100%", height: "100%" },
  fade: { ...fill, backgroundColor: () => ThemeManager.colors.whiteColor(0.6) },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
  title: { fontSize: 15, fontWeight: "bold" },
  estimate: { fontSize: 13, color: "$charcoalGreyColor" },
  price: { fontWeight: "bold" },
  arrow: { width: 16, height: 16 },
});
