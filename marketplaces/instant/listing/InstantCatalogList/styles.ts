import { StyleSheet } from "../../../../src/theme/StyleSheet";

export const styles = StyleSheet.create({
  searchRow: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 4,
    zIndex: 1,
    backgroundColor: "$whiteColor",
  },
  search: { flex: 1 },
  // Beneath the search while the list is at its top, and beneath the pills once it is scrolled.
  shade: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 0,
    height: 1,
    backgroundColor: "$borderColor",
    boxShadow: "0 1px 4px rgba(32, 26, 64, 0.3)",
  },
  columns: { flex: 1, flexDirection: "row" },
  list: { flex: 1 },
  // The last row can be moved out from under the button that floats over it.
  rows: { paddingBottom: 80 },
  row: { marginHorizontal: 6 },
  empty: { flex: 1, minHeight: 420, backgroundColor: "transparent" },
  retry: { alignSelf: "center", minHeight: 44, paddingHorizontal: 16 },
  unreached: { opacity: 0 },
  loader: { position: "absolute", bottom: 16, alignSelf: "center" },
});
