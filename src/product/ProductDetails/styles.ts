/*
 * Lets the page fill its parent and pads reviews and seller alike.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  page: { flex: 1 },
  reviews: { paddingHorizontal: "$edgeSpacing", paddingVertical: 16 },
  seller: { paddingHorizontal: "$edgeSpacing", paddingVertical: 16 },
});
