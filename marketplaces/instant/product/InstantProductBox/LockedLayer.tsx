import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantLock } from "../../catalog/InstantHit";

/** Over the picture of what only some customers may buy. */
export function LockedLayer({ lock, onPress }: { lock: InstantLock | undefined; onPress: () => void }) {
  if (!lock?.isLocked) return null;
  const { banner, modal } = lock;
  const title = banner?.title || modal?.title;
  const label = banner?.label || modal?.ctaText;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Image source={ThemeManager.images.instantLockedFreebie()} style={styles.lock} />
      {title ? (
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {label ? (
        <Touchable accessibilityLabel={undefined} onPress={onPress}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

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
    backgroundColor: () => ThemeManager.colors.blackColor(0.65),
  },
  lock: { width: 20, height: 20 },
  title: { fontSize: 11, lineHeight: 13, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  label: { fontSize: 11, textDecorationLine: "underline", color: "$whiteColor" },
});
