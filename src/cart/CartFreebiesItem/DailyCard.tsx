/*
 * Draws a gift as one row that is pressable as a whole, with the picture, the texts and the state
 * of the gift side by side. isUnlocked switches nearly everything: a locked gift gets the dark
 * veil, light texts, the call to action and a progress ring, an unlocked one a coloured border and
 * a tick with a note. It keeps no state and doesn't use showUnlockAnimation, so nothing here
 * depends on the row being in view.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ProgressComp } from "../ProgressComp";
import type { CartFreebiesItemProps } from "./CartFreebiesItem";

type Props = CartFreebiesItemProps & { onPress: () => void };

/** In the other shops: a card to press, under a veil until the gift is there. */
export function DailyCard({ item, onPress, style }: Props) {
  // Only linkUrl decides whether the card can be pressed, so an unlocked gift with a link still
  // opens it.
  const { isUnlocked, imageKey, title, description, cta, linkUrl, completionPct } = item;
  const { icons } = ThemeManager;
  // The order of the children matters, since later ones are painted over earlier ones. The veil
  // comes after the picture, which it dims, and before the texts and the ring, which stay bright.
  // The ring ignores touches, so a press on it still reaches the card. An unknown completionPct
  // counts as 0 and gives an empty ring.
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={!linkUrl}
      onPress={onPress}
      style={[styles.card, isUnlocked && styles.unlocked, style]}
    >
      <View style={styles.picture}>
        <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.photo} />
      </View>
      {isUnlocked ? null : <View style={styles.veil} />}
      <View style={styles.texts}>
        <Text style={[styles.title, !isUnlocked && styles.onVeil]}>{title}</Text>
        <HtmlView
          value={description}
          stylesheet={{ p: [styles.description, !isUnlocked && styles.descriptionOnVeil] }}
        />
        {isUnlocked ? null : (
          <View style={styles.cta}>
            <Text style={[styles.title, styles.onVeil]}>{cta}</Text>
            <Image source={icons.arrowRightYellow()} style={styles.arrow} />
          </View>
        )}
      </View>
      {isUnlocked ? (
        <View style={styles.added}>
          <Image source={icons.cartFreebiesTick()} style={styles.tick} />
          <Text style={styles.description}>{I18n.t("cart_freebies_added_to_cart")}</Text>
        </View>
      ) : (
        <View pointerEvents="none" style={styles.ringPlace}>
          <ProgressComp progress={completionPct ?? 0} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The card clips its content, which keeps the square corners of the veil inside the rounded
 * border. The picture's height of 55 and twice the padding of 10 make up the minimum height of 75.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 75,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
    overflow: "hidden",
  },
  unlocked: {
    // Looked up through a function, since the shop decides the colour.
    borderColor: () => (Marketplace.isDaily() ? "$accentColor" : "$yellowColor"),
    backgroundColor: "$whiteColor",
  },
  picture: { width: 40, height: 55 },
  photo: { width: "100%", height: "100%" },
  veil: { ...fill, backgroundColor: "$blackColor", opacity: 0.8 },
  texts: { flex: 1, gap: 2 },
  title: { fontWeight: "bold" },
  onVeil: { color: () => (Marketplace.isDaily() ? "$whiteColor" : "$yellowColor") },
  description: { fontSize: 12 },
  descriptionOnVeil: { color: "$whiteColor" },
  cta: { flexDirection: "row", alignItems: "center", gap: 4 },
  arrow: { width: 10, height: 10 },
  added: { alignItems: "center", gap: 3 },
  tick: { width: 18, height: 18 },
  ringPlace: { position: "absolute", start: 20, top: 0, bottom: 0, justifyContent: "center" },
});
