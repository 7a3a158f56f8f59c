/*
 * Shows a title and three product shapes in a card that grows from no height to its full one. The
 * parent is told before the growth starts, so it can move its list while the room is being made.
 */
import { useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { LoadingSkeleton } from "../../../../src/kit/LoadingSkeleton";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/** Makes room for a few products. `onRender` hears once that it has begun. */
export function InstantProductBoxATCModuleSkeleton({ onRender }: { onRender?: () => void }) {
  // The ref keeps one value through all renders; a new one would set the card back to no height.
  const presence = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes once
  useEffect(() => {
    onRender?.();
    // Height is part of the layout, which the native driver can't animate. With `isStill` the card
    // has its full height at once.
    const grow = Animated.timing(presence, {
      toValue: 1,
      duration: isStill ? 0 : 250,
      useNativeDriver: false,
    });
    grow.start();
    return () => grow.stop();
  }, []);
  const width = ThemeManager.metrics.productBoxCarouselImageWidth();
  // A width of 100 gives 136.375 for the picture and 126 for the title, the lines and the space
  // around them: 262.375 in all.
  const height = presence.interpolate({ inputRange: [0, 1], outputRange: [0, width * 1.36375 + 126] });
  return (
    <Animated.View testID="awaited" style={[styles.card, { height }]}>
      <LoadingSkeleton componentStyle={[styles.block, styles.title]} />
      <View style={styles.row}>
        {[0, 1, 2].map((product) => (
          <View key={product} style={[styles.product, { width }]}>
            <LoadingSkeleton componentStyle={[styles.block, { height: width * 1.36375 }]} />
            <LoadingSkeleton componentStyle={[styles.block, styles.price]} />
            <LoadingSkeleton componentStyle={[styles.block, styles.name]} />
          </View>
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: "hidden", borderRadius: 8, backgroundColor: "$whiteColor" },
  block: { backgroundColor: "$borderColor" },
  title: { width: 160, height: 14, margin: 16 },
  row: { flexDirection: "row", gap: 12, paddingHorizontal: 16 },
  product: { gap: 8 },
  price: { width: "50%", height: 12 },
  name: { width: "90%", height: 10 },
});
