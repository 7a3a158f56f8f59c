/*
 * Holds the looks of the rewards screen, on the same yellow as the wheel.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { WHEEL_YELLOW } from "../look";

/**
 * The header needs its zIndex: the rays are positioned absolutely from the top and come later in
 * the tree, so they would otherwise be painted over it.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeightValue", backgroundColor: WHEEL_YELLOW },
  header: { zIndex: 1 },
  rays: { position: "absolute", top: 0, start: 0, width: "$screenWidth", height: "$screenHeight" },
  list: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 64 },
  separator: { height: 24 },
  empty: { alignItems: "center", paddingVertical: 48, paddingHorizontal: 24 },
  box: { width: 140, height: 140 },
  title: { marginTop: 16, fontSize: 24, fontWeight: "bold", textAlign: "center" },
  text: { marginTop: 8, fontSize: 16, textAlign: "center" },
  terms: { marginTop: 32 },
  icon: { width: 20, height: 20 },
});
