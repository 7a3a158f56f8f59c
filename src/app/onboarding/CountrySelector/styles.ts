import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: "$whiteColor" },
  background: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  content: {
    flexGrow: 1,
    justifyContent: "flex-end",
    paddingHorizontal: 24,
    paddingTop: "$statusBarHeight + 24",
    paddingBottom: 48,
  },
  logo: { width: 132, height: 44, marginBottom: 28 },
  title: { fontSize: 28, lineHeight: 36, fontWeight: "bold", color: "$blackColor", marginBottom: 8 },
  text: { fontSize: 16, lineHeight: 24, color: "$charcoalGreyColor", marginBottom: 24 },
  country: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 64,
    paddingHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  flag: { width: 36, height: 24, borderRadius: 4, marginEnd: 16 },
  countryName: { fontSize: 17, fontWeight: "600", color: "$blackColor" },
});
