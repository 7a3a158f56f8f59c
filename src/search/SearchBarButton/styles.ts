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
  anchor: { height: 0, zIndex: 1 },
  strip: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    height: 55,
    backgroundColor: "$whiteColor",
  },
  compact: {
    position: "absolute",
    top: 8,
    end: "$edgeSpacing",
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    borderWidth: 1,
    borderColor: "rgba(140, 145, 156, 0.22)",
    backgroundColor: "$whiteColor",
  },
  widened: {
    start: "$edgeSpacing",
    width: "auto",
    flexDirection: "row",
    justifyContent: "flex-start",
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "#EAECF4",
  },
  plainIcon: { width: 20, height: 20 },
  icon: { width: 20, height: 20, marginEnd: 8 },
  text: { flexShrink: 1, fontSize: 14, color: "$steelColor" },
  window: { flex: 1, height: LINE_HEIGHT, marginStart: 4, overflow: "hidden" },
  line: { height: LINE_HEIGHT, lineHeight: LINE_HEIGHT },
});
