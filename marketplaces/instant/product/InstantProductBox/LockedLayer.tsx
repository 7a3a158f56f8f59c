/*
 * Darkens a product's picture and puts a lock on it, with a title and a link if the lock has texts
 * for them. The texts come from the banner first and from the modal second. Pressing the link
 * calls `onPress`; the shade itself catches nothing, so a press beside the link reaches what lies
 * beneath. A product without an active lock gets no layer.
 */
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantLock } from "../../catalog/InstantHit";

interface Props {
  /**
   * A lock may be present with `isLocked` false, which counts the same as no lock.
   */
  lock: InstantLock | undefined;
  /** The picture is that of a carousel. */
  isSmall?: boolean;
  onPress: () => void;
}

/** Over the picture of what only some customers may buy. */
export function LockedLayer({ lock, isSmall, onPress }: Props) {
  if (!lock?.isLocked) return null;
  const { banner, modal } = lock;
  // `||` also passes over an empty text: a banner title of "" gives way to a modal title of
  // "Members". Title and label are chosen separately, so one can come from each.
  const title = banner?.title || modal?.title;
  const label = banner?.label || modal?.ctaText;
  return (
    <View pointerEvents="box-none" style={[styles.layer, isSmall && styles.smallLayer]}>
      <Image
        source={ThemeManager.images.instantLockedFreebie()}
        style={isSmall ? styles.smallLock : styles.lock}
      />
      {title ? (
        <Text numberOfLines={2} style={[styles.title, isSmall && styles.smallText]}>
          {title}
        </Text>
      ) : null}
      {label ? (
        <Touchable accessibilityLabel={undefined} onPress={onPress}>
          <Text numberOfLines={1} style={[styles.label, isSmall && styles.smallText]}>
            {label}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The small styles follow the normal ones in each array and override them, so only what differs is
 * given.
 */
const styles = StyleSheet.create({
  layer: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    padding: 4,
    // The stepper stands below.
    paddingBottom: 36,
    borderRadius: 4,
    // Called when the style is needed, so the colour is not fixed while the module loads.
    backgroundColor: () => ThemeManager.colors.blackColor(0.65),
  },
  smallLayer: { gap: 0, padding: 2, paddingBottom: 30 },
  lock: { width: 20, height: 20 },
  smallLock: { width: 14, height: 14 },
  title: { fontSize: 11, lineHeight: 13, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  label: { fontSize: 11, textDecorationLine: "underline", color: "$whiteColor" },
  smallText: { fontSize: 10, lineHeight: 12 },
});
