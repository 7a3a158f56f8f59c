/*
 * Lays out the error screen as a centred column: the message, the small code beneath it and the
 * retry button.
 */
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * `pressed` is put after `button` while a finger is down, so it holds just what differs.
 */
export const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  title: { color: "$darkGrayColor", fontSize: 16, lineHeight: 24, textAlign: "center" },
  button: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 160,
    minHeight: 48,
    marginTop: 24,
    paddingHorizontal: 32,
    borderRadius: 12,
    backgroundColor: "$purpleColor",
  },
  pressed: { opacity: 0.8 },
  code: { marginTop: 8, color: "$steelColor", fontSize: 11 },
  buttonText: { color: "$whiteColor", fontSize: 16, fontWeight: "bold" },
});
