/*
 * Lays out the result dialog: a dark overlay, a scrolling place and a white card with a picture on
 * top. Sizes that depend on the phone are written as `$` expressions.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { WHEEL_YELLOW } from "../look";

/**
 * `flexGrow` centres a short card yet lets a tall one scroll. The header repeats the card's radius
 * of 24 because it clips the rays itself.
 */
export const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: "rgba(0,0,0,0.8)" },
  place: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: "$statusBarHeightValue + 16",
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  card: { width: "$screenWidth - 32", borderRadius: 24, backgroundColor: "$whiteColor" },
  header: {
    height: 220,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
  },
  yellow: { backgroundColor: WHEEL_YELLOW },
  rays: { ...fill, width: "100%", height: "100%" },
  box: { width: 200, height: 200 },
  closePlace: { position: "absolute", top: 12, end: 12 },
  close: {
    width: 36,
    height: 36,
    minWidth: 0,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: "$blackColor",
  },
  closeIcon: { width: 18, height: 18 },
  button: { alignSelf: "stretch" },
});
