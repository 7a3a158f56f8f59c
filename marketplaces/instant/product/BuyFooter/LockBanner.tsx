/*
 * Draws a strip with an icon, a title and an underlined label over a background that depends on
 * how many colours the banner brings. None leaves it bare, one fills it evenly and two or more
 * make a horizontal gradient.
 */
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { InstantLock } from "../../catalog/InstantHit";

/** Where each of four colours is pure. Other numbers of them spread evenly. */
const STOPS = [0, 0.28, 0.61, 0.97];

/** Who may buy the product. A press explains it. */
export function LockBanner({ banner, onPress }: { banner: InstantLock["banner"]; onPress: () => void }) {
  // An empty object counts as no banner too, so no blank strip is left to press.
  if (!banner || Object.keys(banner).length === 0) return null;
  const colors = presentTexts(banner.bgColors);
  const { Gradient } = platform.views;
  // Gradient positions don't mirror by themselves. Right to left, x runs from 1 to 0, so the first
  // colour still lies where reading starts.
  const [start, end] = I18n.isRTL() ? [1, 0] : [0, 1];
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      style={[styles.banner, colors.length === 1 && { backgroundColor: colors[0] }]}
    >
      {colors.length > 1 ? (
        <Gradient
          colors={colors}
          locations={colors.length === STOPS.length ? STOPS : undefined}
          start={{ x: start, y: 0 }}
          end={{ x: end, y: 0 }}
          style={fill}
        />
      ) : null}
      {banner.icon ? <Image source={banner.icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={[styles.title, colors.length === 0 && styles.plain]}>
        {banner.title} <Text style={[styles.label, colors.length === 0 && styles.plain]}>{banner.label}</Text>
      </Text>
    </Touchable>
  );
}

/**
 * The label sets its own white, so `plain` has to be applied to it as well as to the title, or it
 * would stay white with no colour behind it.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: "$edgeSpacing",
  },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, fontWeight: "600", color: "$whiteColor" },
  label: { textDecorationLine: "underline", fontWeight: "bold", color: "$whiteColor" },
  plain: { color: "$instantCTAColor" },
});
