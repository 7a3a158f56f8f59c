/*
 * Draws a coloured bar with an optional icon and the server's HTML message about shipping.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Marketplace } from "../../../../../src/marketplace/Marketplace";
import type { ProductPage } from "../../../../../src/product/ProductDetails";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { GroupIcon } from "../../../DailyItemsGroupHeader/GroupIcon";

/** How the offer can come, above everything that scrolls. */
export function DeliveryPreferenceBar({ page }: { page: ProductPage }) {
  // The empty object stands in for a missing offer or preference, so the destructuring doesn't
  // throw and the bar is left out for want of a header. An empty bg_color falls back to white too,
  // because of `||`.
  const { header, code } = page.offer?.shipping_preference ?? {};
  if (!Marketplace.isDaily() || !header) return null;
  return (
    <View style={[styles.bar, { backgroundColor: header.bg_color || "white" }]}>
      {code ? <GroupIcon icon={code} size={22} /> : null}
      <HtmlView value={header.message} style={styles.message} stylesheet={{ p: styles.text }} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: "$edgeSpacing",
  },
  message: { flex: 1 },
  text: { fontSize: 13, lineHeight: 18 },
});
