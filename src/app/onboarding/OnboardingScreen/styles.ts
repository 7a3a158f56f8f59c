/*
 * A plain white style that fills the space it is given.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: "$whiteColor" },
});
