/*
 * Sizes the home page's hero picture: full screen width, fixed height.
 */
import { StyleSheet } from "../../theme/StyleSheet";

export const styles = StyleSheet.create({
  hero: { width: "$screenWidth", height: 200 },
});
