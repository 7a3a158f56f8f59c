/*
 * Draws a promotion card from top to bottom: two lines of title, an optional message in a pill, a
 * strip of pictures that scrolls sideways, and a button. The products in the strip cannot be
 * pressed; the button is the one way out of the card, through a deep link. Texts and pictures come
 * from the item, while the colours are fixed here.
 */
import { I18nManager, ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { EventEmitter } from "../../links/EventEmitter";
import { StyleSheet } from "../../theme/StyleSheet";
import { HtmlView } from "../HtmlView";
import { Image } from "../Image";
import { ImageCDN } from "../ImageCDN";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import type { CrossMPHit } from "./CrossMPHit";

/** Another marketplace presents itself among the products of a listing. */
export function CrossMPProductBoxVertical({
  item,
  style,
  trackClick,
}: {
  item: CrossMPHit;
  style?: StyleProp<ViewStyle>;
  trackClick?: () => void;
}) {
  // The default covers a list that is left out, but not one that is null.
  const { title, marketplaceText, deliveryMessage, products = [], buttonImageUrl, linkUrl } = item;
  // The click is reported before the link is opened, and also when there is no link; then the
  // press does nothing more.
  const open = () => {
    trackClick?.();
    if (linkUrl) EventEmitter.handleDeepLink({ link: linkUrl, payload: "inAppDeepLink" });
  };
  // The ground comes first among the children so that the texts, the strip and the button are
  // painted over it. The button may be a mere picture, so its label falls back from the button's
  // text to the title and the marketplace's text, joined by a space.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.ground} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.marketplace}>{marketplaceText}</Text>
      {deliveryMessage ? (
        <View style={styles.pill}>
          <HtmlView
            value={deliveryMessage}
            stylesheet={{ p: styles.message, b: styles.boldMessage }}
            nodeComponentProps={{ allowFontScaling: false }}
          />
        </View>
      ) : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {products.map((product, index) => (
          <View key={index} style={styles.product}>
            <ImageCDN imageKey={product.image_key} style={styles.picture} resizeMode="contain" />
            <Text style={styles.name} numberOfLines={2}>
              {product.title}
            </Text>
          </View>
        ))}
      </ScrollView>
      <Touchable
        accessibilityLabel={item.buttonText ?? [title, marketplaceText].filter(Boolean).join(" ")}
        onPress={open}
        style={styles.button}
      >
        {buttonImageUrl ? (
          <Image source={{ uri: buttonImageUrl }} style={styles.buttonPicture} resizeMode="contain" />
        ) : (
          <Text style={styles.buttonText}>{item.buttonText}</Text>
        )}
      </Touchable>
    </View>
  );
}

/**
 * The 42 taken from a product's width is twice the strip's side padding of 21, so one product
 * fills the card between its margins. In a card 200 wide a product is 158 wide, and the next one
 * starts 8 further on.
 */
const styles = StyleSheet.create({
  card: {
    width: "$productBoxVerticalWidth",
    alignItems: "center",
    overflow: "hidden",
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: "#D72A26",
  },
  ground: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    height: "40%",
    backgroundColor: "#E8E8E8",
  },
  title: { fontSize: 18, fontWeight: "600", color: "$whiteColor" },
  marketplace: { fontSize: 18, fontWeight: "bold", fontStyle: "italic", color: "$whiteColor" },
  pill: {
    marginTop: 6,
    marginHorizontal: 8,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: "#222222",
  },
  message: { fontSize: 10, fontStyle: "italic", color: "$whiteColor" },
  boldMessage: { fontSize: 12, fontWeight: "bold" },
  strip: { paddingHorizontal: 21, paddingVertical: 12, gap: 8 },
  product: {
    width: "$productBoxVerticalWidth - 42",
    padding: 8,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  picture: { width: "100%", aspectRatio: 1 },
  name: {
    marginTop: 6,
    textAlign: "center",
    fontWeight: "600",
    // The size depends on the reading direction: 13 from right to left, and the theme's larger
    // base font otherwise.
    fontSize: () => (I18nManager.isRTL ? 13 : "$increasedBaseFont"),
  },
  button: { width: "90%" },
  buttonPicture: { width: "100%", height: 28 },
  buttonText: { textAlign: "center", fontWeight: "bold", fontSize: 14, lineHeight: 28, color: "#B0201C" },
});
