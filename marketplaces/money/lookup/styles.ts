/*
 * Styles for a screen that offers a choice of modes, a framed phone or email field, the match that
 * was found, a failure, and a picture with text. The active styles hold only what differs, so they
 * have to be laid over their plain counterparts and never used in their place.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * `frame` and `field` belong together: a padding of 1 inside a radius of 12 leaves 11 for the
 * field, so the ring keeps an even width around the corners.
 */
export const styles = MoneyStyleSheet.create({
  page: { backgroundColor: "transparent" },
  content: { gap: 16, padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 24" },
  modes: { flexDirection: "row", gap: 10 },
  mode: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$zarnGrey3",
    backgroundColor: "$whiteColor",
  },
  activeMode: { borderColor: "$moneyPurple" },
  modeText: { fontSize: 14, color: "$charcoalGreyColor" },
  activeModeText: { fontWeight: "bold" },
  frame: { padding: 1, borderRadius: 12 },
  field: {
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: 11,
    backgroundColor: "$whiteColor",
  },
  /** The frame is around it all. */
  phone: { borderWidth: 0, backgroundColor: "transparent" },
  email: {
    outlineStyle: "solid",
    outlineWidth: 0,
    minHeight: 48,
    fontSize: 16,
    color: "$charcoalGreyColor",
  },
  failure: { fontSize: 14, lineHeight: 20, color: "#FF5454" },
  match: { paddingHorizontal: "$edgeSpacing", borderRadius: 12, backgroundColor: "$whiteColor" },
  info: { alignItems: "center", gap: 12, paddingTop: 24 },
  picture: { width: 110, height: 110 },
  infoText: {
    maxWidth: 280,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
});
