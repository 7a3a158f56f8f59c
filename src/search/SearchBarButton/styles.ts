import { StyleSheet } from "../../theme/StyleSheet";

export const LINE_HEIGHT = 30;

export const styles = StyleSheet.create({
  button: {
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
  text: { flexShrink: 1, fontSize: 14, color: "$steelColor" },
  window: { flex: 1, height: LINE_HEIGHT, marginStart: 4, overflow: "hidden" },
  line: { height: LINE_HEIGHT, lineHeight: LINE_HEIGHT },
});
