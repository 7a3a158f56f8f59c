import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end" },
  backdrop: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    backgroundColor: "$blackColor",
    opacity: 0.5,
  },
  sheet: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 12,
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: 52 },
  label: { flex: 1, fontSize: 16 },
  radio: { width: 24, height: 24 },
});
