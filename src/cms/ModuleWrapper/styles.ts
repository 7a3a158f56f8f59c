import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  curved: { borderRadius: 6, overflow: "hidden" },
  ground: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
});
