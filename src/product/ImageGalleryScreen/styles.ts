/*
 * Sizes for a gallery of pictures: a photo as wide as the screen and thumbnails 57 wide, both with
 * heights derived from the same ratio.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * A bottom inset of 0 is falsy, so the strip then gets a margin of 10.
 */
export const styles = StyleSheet.create({
  counter: { paddingVertical: 12, fontSize: 16, fontWeight: "bold", textAlign: "center" },
  pager: { flex: 1, justifyContent: "center" },
  photo: { width: "$screenWidth", height: "$screenWidth * $productImageRatio" },
  strip: { flexGrow: 0, marginBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 10 },
  thumbnails: { gap: 8, paddingHorizontal: "$edgeSpacing" },
  thumbnail: { borderWidth: 1, borderColor: "$borderColor" },
  small: { width: 57, height: "57 * $productImageRatio" },
});
