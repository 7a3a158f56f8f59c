import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  touchArea: {
    flexDirection: "row",
    alignItems: "center",
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
    borderWidth: 1,
    borderColor: "$borderColor",
  },
  icon: { width: 20, height: 20, marginEnd: 8 },
  text: { flex: 1, fontSize: 14, color: "$steelColor" },
  pressed: { color: "$blackColor" },
});
