/*
 * Styles the cards, the row and the slider's dots for freebies. The width of a card comes from
 * cardWidth as a function, because it depends on the screen, while the dots are made once and
 * exported under two names.
 */
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Leaves 15 free on each side, so a screen 390 wide gives a card of 360. That matches the margins
 * of single and the slider's left padding; change the three together.
 */
export const cardWidth = () => ThemeManager.metrics.screenWidth() - 30;

/**
 * The frame's top padding of 16 and the badge's top of 10 belong together: the badge begins 6
 * above the card and, being 28 high, reaches 22 down into it.
 */
export const styles = StyleSheet.create({
  single: { marginHorizontal: 15, marginBottom: 15 },
  frame: { paddingTop: 16 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "$greenColor",
    backgroundColor: "$whiteColor",
  },
  picture: { width: 70, height: 70 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, fontWeight: "600" },
  description: { fontSize: 12, color: "$steelColor" },
  action: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 2 },
  actionText: { fontSize: 13, fontWeight: "600", color: "$accentColor" },
  arrow: { width: 12, height: 12 },
  badge: {
    position: "absolute",
    top: 10,
    start: 0,
    width: 28,
    height: 28,
    // Layout moves the badge to the other side in right-to-left languages but does not mirror the
    // picture itself, so scaleX of -1 does. The function reads the direction when it is called.
    transform: () => [{ scaleX: I18n.isRTL() ? -1 : 1 }],
  },

  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    paddingStart: 10,
    borderWidth: 1,
    borderColor: "$greenColor",
  },
  smallPicture: { width: 60, height: 60 },
  brand: { fontSize: 12, color: "$grayColor" },
  free: { fontSize: 12, color: "$greenColor" },
  bold: { fontWeight: "bold" },
  price: { fontSize: 12, color: "$steelColor", textDecorationLine: "line-through" },
  label: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderTopStartRadius: 12,
    borderBottomStartRadius: 12,
    backgroundColor: "$greenColor",
  },
  labelText: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
});

/**
 * A radius of 4 on a size of 8 makes a circle. The active and the other dots share this one style,
 * which sets no colour, so nothing here tells them apart.
 */
const { dot } = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 } });
export const sliderIndicatorStyle = dot;
export const sliderActiveIndicatorStyle = dot;
