/*
 * Holds the looks of the frame, its header and the switcher's place in it. Values that begin with
 * a dollar sign are names for MoneyStyleSheet to resolve, not colours that React Native knows.
 */
import { fill } from "../../../src/theme/fill";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/**
 * The sides take 20% only where that is more than 76, so from a width of 380 on; below it, 76
 * holds. The help's inner radius is the frame's 15 less its padding of 1, which keeps the rim even
 * round the corners.
 */
export const styles = MoneyStyleSheet.create({
  screen: { flex: 1, backgroundColor: "$moneyBackground" },
  ground: fill,
  underSwitcher: { paddingTop: 10 },
  switcher: { backgroundColor: "transparent" },
  marketplace: { backgroundColor: "$whiteColor" },
  marketplaceName: { color: "$charcoalGreyColor" },

  header: { flexDirection: "row", alignItems: "center", minHeight: 56, paddingHorizontal: 8 },
  /** As wide as each other, so that the title stands in the middle, and with room for the help in Arabic. */
  side: { width: "20%", minWidth: 76, alignItems: "flex-start" },
  end: { alignItems: "flex-end" },
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
  title: {
    flex: 1,
    fontSize: 19,
    lineHeight: 25,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  helpFrame: { height: 30, minWidth: 48, padding: 1, marginEnd: 7, borderRadius: 15 },
  help: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: "$moneyBackground",
  },
  helpText: { fontSize: 13, fontWeight: "600", color: "$moneyTextBlue" },
});
