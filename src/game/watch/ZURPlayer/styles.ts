/*
 * Lays out a black 16:9 frame as wide as the screen, and an error layer of half-transparent black
 * with a centred title, description and pill button. On a screen 400 wide the frame is 400 *
 * 0.5625 = 225 tall.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  frame: {
    width: "$screenWidth",
    height: "$screenWidth * 0.5625",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$blackColor",
  },
  error: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    padding: 24,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  title: { fontSize: 16, textAlign: "center", color: "$whiteColor" },
  description: { marginTop: 4, fontSize: 12, textAlign: "center", color: "$whiteColor" },
  button: {
    height: 32,
    marginTop: 24,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: "$yellowColor",
  },
});
