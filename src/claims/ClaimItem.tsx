/*
 * Draws a picture with a title and an order number beside it, from the item alone and without any
 * state. The title is cut after two lines. A missing order number becomes an empty string before
 * it reaches leftToRight, so the label then stands alone.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { ImageCDN } from "../kit/ImageCDN";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { leftToRight } from "../utils/leftToRight";
import type { ClaimableItem } from "./ClaimData";

/** A product that can be claimed for, and the order that brought it. */
export const ClaimItem = ({ item: { imageKey, title, orderNr = "" } }: { item: ClaimableItem }) => (
  <View style={styles.row}>
    <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.order}>
        {I18n.t("claim_order_number")} {leftToRight(orderNr)}
      </Text>
    </View>
  </View>
);

/**
 * `texts` takes the width that the picture leaves; without its flex a long title wouldn't be held
 * to the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: "$edgeSpacing" },
  picture: { width: 58, height: 70 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21 },
  order: { fontSize: 13, color: "$steelColor" },
});
