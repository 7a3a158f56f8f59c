/*
 * Draws a gift as a box in two halves, with the picture and texts above a line and the state of
 * the gift below it. A locked gift is dimmed and shows its progress, what is still missing and,
 * given a link, a button. An unlocked one shows an animation that rests on its first frame until
 * the parent says that the customer is looking, then runs to its end. The press handler goes only
 * to the lower half of a locked gift, so an unlocked card has nothing to press.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { ProgressAnimation } from "../../kit/ProgressAnimation";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CartFreebiesItemProps } from "./CartFreebiesItem";

type Props = CartFreebiesItemProps & { onPress: () => void };

/** In the main shop: the gift above, and how far away it is below. */
export function MainCard({ item, showUnlockAnimation, onPress, style }: Props) {
  // isUnlocked may be missing, which counts as locked.
  const { isUnlocked, imageKey, title, description } = item;
  const { icons, images } = ThemeManager;
  // Once it has opened, it stays open.
  const [hasOpened, setOpened] = useState(false);
  // Setting state while rendering makes React render again at once, before the children. The check
  // of hasOpened ends this after one round; without it the component would loop. Say the gift is
  // unlocked on page 1 while page 0 shows: progress stays 0. Swiping to it sets hasOpened and
  // progress becomes 1, and swiping away changes nothing, because nothing sets the state back.
  if (isUnlocked && showUnlockAnimation && !hasOpened) setOpened(true);
  // The caller's style comes last, so that it can override the card's own, as the slider does with
  // marginEnd. The half opacity lies on the upper row alone, which keeps the progress and its
  // button at full strength.
  return (
    <View style={[styles.card, style]}>
      <View role="group" aria-disabled={!isUnlocked} style={[styles.row, !isUnlocked && styles.locked]}>
        <View>
          <ImageCDN imageKey={imageKey} resizeMode="contain" style={styles.picture} />
          {isUnlocked ? null : <Image source={icons.freebieLockedIcon()} style={styles.lock} />}
        </View>
        <View style={styles.texts}>
          <Text style={styles.bold} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.description} numberOfLines={2}>
            {description}
          </Text>
        </View>
      </View>
      <View style={styles.separator} />
      {isUnlocked ? (
        <View style={styles.row}>
          <ProgressAnimation
            source={icons.unlockedFreebieAnimation()}
            initialProgress={0}
            progress={hasOpened ? 1 : 0}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text style={styles.bold} numberOfLines={1}>
              {I18n.t("freebie_unlocked_title")}
            </Text>
            <Text numberOfLines={2}>{I18n.t("freebie_unlocked_description")}</Text>
          </View>
        </View>
      ) : (
        <Distance item={item} onPress={onPress} />
      )}
      <Image source={images.freebieBadgeIcon()} style={styles.badge} />
    </View>
  );
}

/**
 * The lower half of a locked card: a thin progress bar, and below it the missing amount next to
 * the button.
 */
function Distance({ item, onPress }: Pick<Props, "item" | "onPress">) {
  // Each value may be missing. An unknown completionPct draws an empty bar, an unknown amount
  // leaves its place in the sentence blank, and without linkUrl there is no button, even if cta
  // has a text.
  const { completionPct, remainingValueToUnlock, linkUrl, cta } = item;
  const { colors, icons } = ThemeManager;
  return (
    <View style={styles.distance}>
      <ProgressBar
        value={completionPct ?? 0}
        barHeight={4}
        showText="none"
        color={colors.greenColor()}
        backgroundColor={colors.zarnGrey3()}
      />
      <View style={styles.foot}>
        <Text style={styles.texts} numberOfLines={2}>
          {I18n.t("freebie_remaining_amount", { remainingAmount: remainingValueToUnlock ?? "" })}
        </Text>
        {linkUrl ? (
          <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.cta}>
            <Text style={styles.ctaText} numberOfLines={1}>
              {cta}
            </Text>
            <Image source={icons.arrowRightBlue()} style={styles.arrow} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The lock sits in the middle of the picture: (70 - 24) / 2 gives its top of 23. The badge starts
 * 5 outside the card, so the card must not clip its content as the daily one does.
 */
const styles = StyleSheet.create({
  card: {
    width: "$screenWidth - 30",
    marginEnd: 20,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$greenColor",
    backgroundColor: "$whiteColor",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  locked: { opacity: 0.5 },
  picture: { width: 70, height: 70 },
  lock: { position: "absolute", top: 23, alignSelf: "center", width: 24, height: 24 },
  texts: { flex: 1, gap: 3 },
  bold: { fontSize: 14, fontWeight: "bold" },
  description: { color: "$darkGrayColor" },
  separator: { height: 1, backgroundColor: "$borderColor" },
  distance: { padding: 10, gap: 6 },
  foot: { minHeight: 36, flexDirection: "row", alignItems: "center", gap: 10 },
  cta: { flexDirection: "row", alignItems: "center", gap: 4 },
  ctaText: { fontWeight: "bold", color: "$accentColor" },
  arrow: { width: 12, height: 12 },
  badge: { position: "absolute", start: -5, top: 6, width: 24, height: 24 },
});
