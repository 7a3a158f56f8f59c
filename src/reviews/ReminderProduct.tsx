/*
 * Shows one product of a review reminder: its picture beside a title of at most two lines and the
 * delivery estimate. The estimate goes through `HtmlView`, with styles for its `p` and `highlight`
 * tags.
 */
import { View } from "react-native";
import { HtmlView } from "../kit/HtmlView";
import { ImageCDN } from "../kit/ImageCDN";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import type { ReviewReminderItem } from "./ReviewRecords";

/** What the customer is asked about. */
export const ReminderProduct = ({ item }: { item: ReviewReminderItem }) => (
  <View style={styles.row}>
    <ImageCDN imageKey={item.imageKey} resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      <HtmlView
        value={item.estimatedDelivery}
        stylesheet={{ p: styles.delivery, highlight: styles.highlight }}
      />
    </View>
  </View>
);

/**
 * `texts` takes the width that the picture leaves, so a long title wraps within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 14 },
  picture: { width: 70, height: 93 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21 },
  delivery: { fontSize: "$increasedBaseFont", color: "$steelColor" },
  highlight: { fontWeight: "normal" },
});
