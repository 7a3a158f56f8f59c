/*
 * Lays out a product as a picture beside a column of texts: head, brand, title, price and
 * children, from top to bottom. Parts without a value are left out, so the same line serves a full
 * product and one that is known by its price alone. With a link the picture, and not the texts,
 * opens the product's page.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { openProduct } from "../openProduct";

interface Props {
  /** Where there is no picture, there is no place for one. */
  product?: { imageKey?: string; title?: string; brand?: string } | null;
  /**
   * Only undefined hides the price; 0 is drawn.
   */
  price?: number;
  /** The picture opens the page of this product. */
  link?: { navigator: ScreenNavigator; sku: string };
  /** Above the names. */
  head?: ReactNode;
  /** Beneath the price. */
  children?: ReactNode;
}

/** A piece of an order: what it is, and what one costs. */
export function ProductLine({ product, price, link, head, children }: Props) {
  // A null or missing product becomes an empty object, and the line falls back to head, price and
  // children.
  const { imageKey, title, brand } = product ?? {};
  // Null for a missing or an empty key, so neither the frame nor the gap beside it takes up room.
  const picture = imageKey ? (
    <View style={styles.frame}>
      <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
    </View>
  ) : null;
  // It takes both a picture and a link to make something to press. With a link but no picture, the
  // line has no way to the product.
  return (
    <View style={styles.line}>
      {picture && link ? (
        <Touchable accessibilityLabel={title ?? brand} onPress={() => openProduct(link.navigator, link.sku)}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <View style={styles.texts}>
        {head}
        {brand ? (
          <Text allowFontScaling style={styles.brand}>
            {brand}
          </Text>
        ) : null}
        {title ? (
          <Text allowFontScaling numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        ) : null}
        {price === undefined ? null : <Price price={price} style={styles.price} />}
        {children}
      </View>
    </View>
  );
}

/**
 * The line grows and shrinks so that it can share a row with a neighbour such as a remove button,
 * and the texts take what the picture leaves.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 1, flexShrink: 1, flexDirection: "row", gap: 12 },
  frame: { width: 64, height: 64, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  picture: { width: "100%", height: "100%" },
  texts: { flex: 1, alignItems: "flex-start", gap: 2 },
  brand: { fontSize: 12, color: "$steelColor" },
  title: { fontSize: 14, lineHeight: 19 },
  price: { fontSize: 14, fontWeight: "bold" },
});
