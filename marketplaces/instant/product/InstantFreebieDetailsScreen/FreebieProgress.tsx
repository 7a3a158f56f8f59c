/*
 * Draws one stretch of line and one lock for each step, both green once the step is reached and
 * grey before. The bar is hidden from screen readers.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { Image } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantFreebieDetails } from "../../catalog/InstantFreebieDetails";

/** A way of locks, which open one after another. The texts beneath say the same. */
export function FreebieProgress({ steps }: Pick<InstantFreebieDetails, "steps">) {
  // A gift without steps gets no bar at all.
  const locks = present(steps);
  if (locks.length === 0) return null;
  return (
    <View aria-hidden style={styles.bar}>
      {locks.map(({ isReached }, index) => (
        <Fragment key={index}>
          <View style={[styles.segment, isReached && styles.reached]} />
          <View style={[styles.step, isReached && styles.reached]}>
            <Image source={ThemeManager.icons.instantFreebieLock()} style={styles.lock} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Segments share what the 16 wide circles leave. On a screen 390 wide with three steps, 358 less
 * 48 gives about 103 to each. `reached` stands last, so its green replaces the grey.
 */
const styles = StyleSheet.create({
  bar: { width: "$screenWidth - 32", flexDirection: "row", alignItems: "center" },
  segment: { flex: 1, height: 4, backgroundColor: "$instantGrayColor2" },
  step: {
    width: 16,
    height: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "$instantGrayColor2",
  },
  reached: { backgroundColor: "#38AE04" },
  lock: { width: 10, height: 10 },
});
