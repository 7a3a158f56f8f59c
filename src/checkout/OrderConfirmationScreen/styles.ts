/*
 * Holds the styles shared by the parts of the order confirmation, from the screen and its white
 * sections to the footer over the list.
 */
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The footer is positioned absolutely and takes no room in the layout, so end and shortEnd must
 * stay at least as tall as what covers the list. In the footer, start and end follow the reading
 * direction, and the shadow is spread last, so its keys win over those above.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$zarnGrey4" },
  // The buttons float over the end of the list.
  end: { paddingBottom: 150 },
  shortEnd: { paddingBottom: 100 },
  section: { marginBottom: 10, paddingBottom: 16, backgroundColor: "$whiteColor" },
  delivery: { paddingTop: 16, gap: 8 },
  inset: { marginHorizontal: "$edgeSpacing" },
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 12,
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: "$borderColor",
  },
  label: { fontSize: 15, color: "$steelColor" },
  number: { fontSize: 15, fontWeight: "bold" },
  status: { marginHorizontal: "$edgeSpacing" },
  heading: { margin: "$edgeSpacing", marginBottom: 10, fontSize: 19, fontWeight: "bold" },
  count: { fontSize: 15, fontWeight: "normal", color: "$grayColor" },
  footer: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    gap: 10,
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 15",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
});
