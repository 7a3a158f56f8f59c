/*
 * Styles the video's box, its two round buttons and the error message. The touch area and the
 * player share `fill`, and the buttons share one shade.
 */
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/**
 * The styles get this function itself, not its result, so the colour isn't read from the theme on
 * this line.
 */
const shade = () => ThemeManager.colors.blackColor(0.55);

/**
 * Each button's radius is half its side, 25 of 50 and 16 of 32, which makes it a circle.
 */
export const styles = StyleSheet.create({
  box: { backgroundColor: "$whiteColor", overflow: "hidden" },
  fill,
  centre: { alignItems: "center", justifyContent: "center" },
  play: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: shade,
  },
  playIcon: { width: 24, height: 24 },
  error: { position: "absolute", top: 10, start: 10, end: 10, backgroundColor: "$whiteColor" },
  errorText: { fontSize: 16 },
  sound: {
    position: "absolute",
    top: 10,
    end: 10,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: shade,
  },
  soundIcon: { width: 18, height: 18 },
});
