/*
 * Styles of the intro, which fills the screen beneath the skip button. `waiting` only makes the
 * video transparent: it stays mounted, so it can load and report its first progress.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: "$brandColor" },
  video: { position: "absolute", top: 0, start: 0, width: "100%", height: "100%" },
  waiting: { opacity: 0 },
  skip: {
    position: "absolute",
    top: "$statusBarHeight + 12",
    end: 16,
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: "rgba(0, 0, 0, 0.55)",
  },
  skipText: { color: "$whiteColor", fontSize: 15, fontWeight: "600" },
});
