/*
 * Draws a gift card as an upright tile or as a row, from a frame with its caption, a picture and
 * the facts about it. Colours, weights and sizes that come with the item are set inline, and the
 * sheet below supplies the layout. The country's currency is read from the store, and what a press
 * does is left to the caller.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import type { GiftCardHit } from "./GiftCardHit";

export interface GiftCardsTileProps {
  item: GiftCardHit;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

interface CardProps {
  isRow?: boolean;
  children: ReactNode;
}

/**
 * The colour behind the caption is also the colour of the border round the picture, so the two
 * read as one frame.
 */
const Frame = ({ item: { frame } }: GiftCardsTileProps) => (
  <View style={[styles.frame, { backgroundColor: frame.frameColor }]}>
    <Image source={ThemeManager.icons.gcSearchZarnIcon()} style={styles.frameIcon} resizeMode="contain" />
    <Text style={{ color: frame.fontColor, fontWeight: frame.fontWeight }}>{frame.text}</Text>
  </View>
);

/**
 * Of the images, the first is shown. Without one the bordered box is still drawn, but it is empty.
 */
const Picture = ({ item: { images, frame }, isRow }: GiftCardsTileProps & { isRow?: boolean }) => (
  <View style={{ alignItems: "center", borderColor: frame.frameColor, borderWidth: frame.frameWidth }}>
    {images?.[0] ? (
      <Image
        source={{ uri: images[0].imageUrl }}
        style={isRow ? styles.rowPicture : styles.picture}
        resizeMode="contain"
      />
    ) : null}
  </View>
);

/**
 * Among the flags "instant_delivery" alone is shown, and others are passed over in silence. The
 * flag serves as its own key, so it should stand in the list once.
 */
function Facts({ item: { title, price, flags }, titleLines }: GiftCardsTileProps & { titleLines?: number }) {
  // The currency is kept apart from the amounts because its side depends on the reading direction:
  // with limits of 50 and 500 it stands before the range from left to right, and after it from
  // right to left.
  const currency = useAppSelector((state) => state.settings.country.currencyName);
  const range = `${I18n.toCurrency(price.min)} - ${I18n.toCurrency(price.max)}`;
  return (
    <View style={styles.facts}>
      <Text
        style={{ color: title.fontColor, fontSize: title.fontSize, fontWeight: title.fontWeight }}
        numberOfLines={titleLines}
      >
        {title.text}
      </Text>
      <Text style={{ color: price.labelColor, fontSize: price.labelFontSize, fontWeight: price.labelWeight }}>
        {price.label}
      </Text>
      <Text>
        {I18n.isRTL() ? null : `${currency} `}
        <Text style={styles.range}>{range}</Text>
        {I18n.isRTL() ? ` ${currency}` : null}
      </Text>
      {flags
        ?.filter(({ flag }) => flag === "instant_delivery")
        .map(({ flag }) => (
          <View key={flag} style={styles.flag}>
            <Image source={ThemeManager.images.gcInstantDelivery()} style={styles.flagIcon} />
            <Text style={styles.range}>{I18n.t("gc_instant_delivery")}</Text>
          </View>
        ))}
    </View>
  );
}

/**
 * The shadow belongs to the outer touchable and the clipping to the inner view, so the caller's
 * style goes to the outer one. An activeOpacity of 1 keeps the card from dimming under the finger.
 */
const Card = ({ style, onPress, isRow, children }: GiftCardsTileProps & CardProps) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} activeOpacity={1} style={[styles.card, style]}>
    <View style={[styles.content, isRow && styles.row]}>{children}</View>
  </Touchable>
);

export const GiftCardsProductBoxVertical = (props: GiftCardsTileProps) => (
  <Card {...props}>
    <Frame {...props} />
    <Picture {...props} />
    <Facts {...props} />
  </Card>
);

/**
 * Frame and picture are wrapped together so that they stay one column, with the facts as the
 * second. The title is cut after three lines here, while the upright tile lets it run on.
 */
export const GiftCardsProductBoxHorizontal = (props: GiftCardsTileProps) => (
  <Card {...props} isRow>
    <View>
      <Frame {...props} />
      <Picture {...props} isRow />
    </View>
    <Facts {...props} titleLines={3} />
  </Card>
);

/**
 * The upright picture is capped at the width of its card, since a caller may make the tile
 * narrower than the theme's picture. In the row the facts may shrink, so long texts wrap beside
 * the picture of 150.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: "$whiteColor", ...ThemeManager.styles.shadow() },
  // Inside the card: what clips its content would clip its shadow too.
  content: { overflow: "hidden", borderRadius: 8 },
  row: { flexDirection: "row" },
  frame: { flexDirection: "row", alignItems: "center", padding: 6 },
  frameIcon: { width: 14, height: 14, marginEnd: 4 },
  picture: { width: "$productBoxImageWidth", height: "$productBoxImageHeight", maxWidth: "100%" },
  rowPicture: { width: 150, height: 218 },
  facts: { flexShrink: 1, padding: 8, gap: 4 },
  range: { fontWeight: "bold" },
  flag: { flexDirection: "row", alignItems: "center" },
  flagIcon: { width: 22, height: 22, marginEnd: 4 },
});
