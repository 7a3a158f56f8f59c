/*
 * Draws a band with a message and a progress bar from the fee tracker that the store keeps with
 * the cart. It takes no props, so what it says changes with the store and not with the screen
 * around it. The message is drawn as HTML, with its paragraphs in the band's own text style.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

/** How far the cart is from free delivery. */
export function InstantDeliveryFeeTracker() {
  const tracker = useAppSelector(({ instantCart }) => instantCart.cartData.feeTracker);
  // The text decides alone: a tracker with progress but no text leaves no empty band behind.
  if (!tracker?.text) return null;
  const { text, icon, progress = 0 } = tracker;
  // Held between 0 and 1, as it becomes a width in per cent and a full bar is told by equality
  // with 1. So 0.4 fills 40%, while 1.3 becomes 1, fills 100% and takes the full colour.
  const part = Math.min(1, Math.max(0, progress));
  return (
    <View style={styles.band}>
      <View style={styles.row}>
        {icon ? <StaticImage url={icon} width={18} /> : null}
        <HtmlView value={text} stylesheet={{ p: styles.text }} style={styles.words} />
      </View>
      <View style={styles.bar}>
        <View style={[styles.fill, { width: `${part * 100}%` }, part === 1 && styles.full]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: 6,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
    backgroundColor: "$instantFadedBlueColor",
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8 },
  words: { flexShrink: 1 },
  text: { fontSize: 13, color: "$instantCTAColor" },
  bar: { height: 4, overflow: "hidden", borderRadius: 2, backgroundColor: "$whiteColor" },
  fill: { height: "100%", borderRadius: 2, backgroundColor: "$instantPrimaryColor" },
  full: { backgroundColor: "$instantGreenColor" },
});
