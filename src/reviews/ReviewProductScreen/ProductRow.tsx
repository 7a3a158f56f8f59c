/*
 * Draws one product with its picture, brand, title and expected delivery. With onPress it becomes
 * a bordered row with an arrow that can be pressed; without it, the same content stands in a plain
 * row.
 */
import { View } from "react-native";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReviewedItem } from "../ReviewRecords";

interface Props {
  /** Its picture's key is an address. */
  item: ReviewedItem;
  /**
   * Only makes the picture larger, 84 by 96 instead of 56 by 64.
   */
  isMain?: boolean;
  /** Opens the review of another product. */
  onPress?: () => void;
}

/** A product of the order. */
export function ProductRow({ item, isMain, onPress }: Props) {
  // Built once for both kinds of row, so they can't drift apart. A missing brand leaves its line
  // out altogether, as an empty text would still take up the gap between lines.
  const content = (
    <>
      <Image
        source={item.imageKey}
        resizeMode="contain"
        style={isMain ? styles.mainPicture : styles.picture}
      />
      <View style={styles.texts}>
        {item.brand ? (
          <Text numberOfLines={1} style={styles.brand}>
            {item.brand}
          </Text>
        ) : null}
        <Text numberOfLines={2}>{item.title}</Text>
        <HtmlView value={item.estimatedDelivery} stylesheet={{ p: styles.delivery }} />
      </View>
    </>
  );
  // The caller decides by onPress alone whether the row is a link.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.row, styles.other]}>
      {content}
      <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  other: { padding: 12, borderWidth: 1, borderColor: "$borderColor", borderRadius: 10 },
  picture: { width: 56, height: 64 },
  mainPicture: { width: 84, height: 96 },
  texts: { flex: 1, gap: 2 },
  brand: { fontWeight: "bold" },
  delivery: { fontSize: 12, color: "$steelColor" },
  arrow: { width: 14, height: 14 },
});
