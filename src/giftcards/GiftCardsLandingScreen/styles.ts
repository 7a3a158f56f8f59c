/*
 * Styles of the store's front. Values that begin with $ are names resolved by the theme's
 * StyleSheet, so these styles can't be moved to React Native's own.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * The banner's words take what its padding and picture leave: on a screen 360 wide, 360 - 40 - 108
 * = 212. The buttons share their row equally through flex.
 */
export const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    width: "$screenWidth",
    height: 148,
    paddingHorizontal: 20,
    backgroundColor: "$zarnBlack",
  },
  bannerWords: { flex: 1, gap: 6 },
  bannerTitle: { fontSize: 22, lineHeight: 30, fontWeight: "bold", color: "$zarnYellow" },
  bannerText: { fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  bannerPicture: { width: 108, height: 108 },
  buttons: { flexDirection: "row", gap: 8, padding: 12 },
  button: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    borderRadius: 8,
  },
  highlighted: { backgroundColor: "#EFF3FD" },
  buttonIcon: { width: 13, height: 16, tintColor: "$accentColor" },
  buttonText: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  title: {
    marginTop: 12,
    marginBottom: 20,
    paddingHorizontal: 18,
    fontSize: 24,
    lineHeight: 33,
    fontWeight: "bold",
  },
  redeem: { marginHorizontal: 18, marginTop: 12 },
});
