import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  groceryButton: { alignSelf: "flex-start", flexDirection: "row", marginStart: "$edgeSpacing" },
  groceryArrow: { width: 12, height: 12, marginStart: 6 },
  loader: { position: "absolute", bottom: "100%", alignSelf: "center", marginBottom: 16 },
});
