/*
 * Styles for a full-page splash, with the switcher pinned across the top edge.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: "$whiteColor" },
  loader: { flex: 1 },
  skeletons: { flex: 1, paddingTop: "$statusBarHeight" },
  switcher: { position: "absolute", top: 0, start: 0, end: 0 },
});
