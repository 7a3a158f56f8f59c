/*
 * Lays out the web page in its two forms. An ordinary screen uses `screen` with `pageBelowHeader`,
 * which pads the page past the navigation header; an overlay uses `overlay` with `page`, padded
 * only for the status bar, as its header takes up space itself.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  overlay: { flex: 1, paddingTop: "$statusBarHeight", backgroundColor: "$whiteColor" },
  page: { flex: 1 },
  pageBelowHeader: { flex: 1, paddingTop: "$contentTopOffset" },
  loader: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
  },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 52,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  logo: { width: 72, height: 28 },
  cancel: { fontSize: "$appFontSubhead", fontWeight: "600" },
});
