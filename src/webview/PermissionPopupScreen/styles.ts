/*
 * Lays out the permission screen: picture, texts and benefits scroll, the main button stays below
 * them, and the close button floats in the top end corner. Strings with `$` are theme values, also
 * inside sums such as `$statusBarHeight + 20`.
 */
import { SafeArea } from "../../device/SafeArea";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  content: { paddingTop: "$statusBarHeight + 20", paddingHorizontal: 24, paddingBottom: 24 },
  picture: { alignSelf: "center", width: 180, height: 180 },
  heading: { marginTop: 24, fontSize: "$appFontTitleMedium", fontWeight: "bold", textAlign: "center" },
  body: {
    marginTop: 12,
    marginBottom: 12,
    fontSize: "$appFontBody",
    lineHeight: 24,
    color: "$steelColor",
    textAlign: "center",
  },
  benefit: { flexDirection: "row", alignItems: "center", paddingVertical: 10 },
  benefitIcon: { width: 24, height: 24, marginEnd: 12 },
  benefitText: { flex: 1, fontSize: "$appFontBody", lineHeight: 22 },
  button: {
    marginHorizontal: 20,
    // As a function this asks `SafeArea` when it is called, not while the object is being built.
    marginBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 20),
  },
  close: {
    position: "absolute",
    top: "$statusBarHeight + 15",
    end: 25,
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "$ghostWhiteColor",
  },
  closeIcon: { width: 12, height: 12 },
});
