/*
 * Styles for a row with rounded corners, which clip what it holds, and for the picture behind its
 * content.
 */
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  curved: { borderRadius: 6, overflow: "hidden" },
  ground: fill,
});
