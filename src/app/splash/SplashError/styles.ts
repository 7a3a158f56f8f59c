import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 32,
    paddingTop: "$statusBarHeight",
    backgroundColor: "$whiteColor",
  },
  belowSwitcher: { paddingTop: "$statusBarHeight + 96" },
  picture: { width: 160, height: 160, marginBottom: 24 },
  message: { fontSize: 17, lineHeight: 26, textAlign: "center", color: "$blackColor", marginBottom: 24 },
  retry: {
    minWidth: 200,
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "$accentColor",
  },
  retryText: { fontSize: 16, fontWeight: "bold", color: "$whiteColor" },
  move: { marginTop: 12 },
});
