/*
 * Holds the looks and sizes that the switcher's row, header and search bar share. Values that
 * begin with $ are names for the theme's StyleSheet to resolve.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

/** Above and below a collapsed button, so that 44 points can be touched. */
export const TOUCH_MARGIN = 5;
/**
 * Space between neighbouring buttons. It is applied as marginEnd, so it changes sides by itself in
 * right-to-left layouts.
 */
export const GAP = 8;

/**
 * Where fill is spread, the keys after it override it, so their order matters: gradient moves its
 * top to -160, and column drops the bottom to be as tall as its contents. A button of 34 with 5
 * above and below makes the 44 to touch, so minHeight and TOUCH_MARGIN have to change together. In
 * white, the last two digits are the opacity: f2 is 242 of 255, about 95%.
 */
export const styles = StyleSheet.create({
  container: { zIndex: 1 },
  selfSpacing: { marginBottom: "$halfSpacing" },
  /** Reaches up behind the status bar, wherever the switcher begins. */
  gradient: { ...fill, top: -160 },
  entries: { paddingHorizontal: "$edgeSpacing", flexDirection: "row" },
  loadingCover: { ...fill, backgroundColor: "rgba(0, 0, 0, 0.04)" },

  touchArea: { paddingVertical: TOUCH_MARGIN },
  sharing: { flex: 1 },
  gap: { marginEnd: GAP },
  button: {
    flex: 1,
    minHeight: 34,
    overflow: "hidden",
    borderRadius: 10,
    backgroundColor: "$lightBlueColor",
  },
  white: { backgroundColor: "#fffffff2" },
  centred: { ...fill, justifyContent: "center" },
  title: { fontWeight: "bold", textAlign: "center" },
  column: { ...fill, bottom: undefined, alignItems: "center", paddingTop: 6 },
  row: { ...fill, flexDirection: "row", alignItems: "center" },
  beside: { flex: 1, alignItems: "flex-start" },
  picture: { width: 38, height: 38 },
  pictureBesideTexts: { marginHorizontal: 10 },
  subtext: { fontSize: 9, lineHeight: 11, color: "$darkGrayColor" },
  centredText: { marginTop: 18, textAlign: "center" },

  header: {
    flexGrow: 0,
    minHeight: 28,
    marginHorizontal: 20,
    marginBottom: 8,
    backgroundColor: "transparent",
  },
  single: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingHorizontal: "$edgeSpacing" },
  logo: { width: 86, height: 25 },
  headerWithAlert: { marginBottom: 12 },
  collapsible: { overflow: "hidden" },
  searchRow: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 8,
  },
  searchButton: { flex: 1 },
  sideButton: {
    alignItems: "center",
    justifyContent: "center",
    width: 40,
    height: 40,
    marginStart: 8,
  },
  sideIcon: { width: 24, height: 24 },
  badge: {
    position: "absolute",
    top: 2,
    end: 0,
    alignItems: "center",
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: "$accentColor",
  },
  badgeText: { fontSize: 10, lineHeight: 16, fontWeight: "bold", color: "$whiteColor" },
});
