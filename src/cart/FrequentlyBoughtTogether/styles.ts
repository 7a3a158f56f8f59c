/*
 * Styles for the block that offers several products together. Whatever depends on the marketplace
 * is written as a function, so it is worked out when the style is asked for and not when the
 * module loads. The sizes build on each other: `height` follows from `width` on Zarn, and the plus
 * sign is placed from `height`, so a change to the first moves the others too.
 */
import { Marketplace } from "../../marketplace/Marketplace";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

const width = () => (Marketplace.isZarn() ? 90 : 80);
/** As tall as the shop's pictures, which leave no bands beside them then. */
const height = () =>
  Marketplace.isZarn() ? Math.round(width() * ThemeManager.metrics.productBoxImageAspectRatio()) : 60;
const plusSize = 12;

export const styles = StyleSheet.create({
  block: { paddingVertical: 16, gap: 12, backgroundColor: "$whiteColor" },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 18, fontWeight: "bold" },
  list: { paddingHorizontal: "$edgeSpacing" },
  place: { flexDirection: "row" },
  tile: { width, gap: 6 },
  picture: { width, height },
  photo: { width: "100%", height: "100%" },
  unticked: { opacity: 0.3 },
  tint: { ...fill, borderRadius: 4, backgroundColor: "rgba(0, 0, 0, 0.02)" },
  checkbox: { position: "absolute", top: 0, end: 0, width: 20, height: 20 },
  price: { fontSize: 14, fontWeight: "bold" },
  name: { marginTop: 2, fontSize: 12 },
  // In the middle between two pictures. Beside the prices it would read as "+329".
  plus: {
    width: plusSize,
    height: plusSize,
    marginHorizontal: 2,
    // Outside Zarn this gives (60 - 12) / 2 = 24 above the sign and as much below it. On Zarn an
    // aspect ratio of 1.5 would make the picture 135 high and the margin 61.5.
    marginTop: () => (height() - plusSize) / 2,
  },
  button: {
    minHeight: 44,
    flexDirection: "row",
    gap: 8,
    marginHorizontal: "$edgeSpacing",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$accentColor",
    backgroundColor: "$accentColor",
  },
  disabled: { opacity: 0.4 },
  buttonText: { fontWeight: "bold", color: "$whiteColor" },
  added: {
    // Only colours are set here. The width and radius of the border are in `button`, so this entry
    // needs to be combined with that one for its border to show.
    borderColor: () => (Marketplace.isDaily() ? "$greenColor" : "$borderColor"),
    backgroundColor: () => (Marketplace.isDaily() ? "$lightGreenColor" : "$lightPurpleColor"),
  },
  addedIcon: { width: 18, height: 18 },
  addedText: { color: "$charcoalGreyColor" },
});
