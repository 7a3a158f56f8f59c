/*
 * Centres the button across the page, 24 above the bottom safe area.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  move: { alignSelf: "center", marginTop: 12, marginBottom: "$safeAreaBottomSpacing + 24" },
});
