/*
 * Draws grey placeholders for the switcher and the main shop's page. Both are built from plain
 * blocks inside `Pulse`, which fades them together, so the blocks themselves hold no state.
 */
import { useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { styles } from "./styles";

/**
 * Only countries listed here get a row: `AE` gives five tiles, `SA` four wider ones, and another
 * code gives nothing.
 */
const tiles: Record<string, { count: number; style: object } | undefined> = {
  AE: { count: 5, style: styles.tile },
  SA: { count: 4, style: styles.wideTile },
};

/** The row of marketplaces, as many as the country has. */
export function ExperienceSwitcherSkeletonLoader({ countryCode }: { countryCode: string }) {
  const row = tiles[countryCode];
  if (!row) return null;
  return (
    <Pulse style={styles.switcher}>
      {Array.from({ length: row.count }, (_, index) => (
        <View key={index} style={[styles.block, row.style]} />
      ))}
    </Pulse>
  );
}

/** The main shop's first page: search, banner, round categories, products. */
export function SplashScreenSkeletonLoader() {
  return (
    <Pulse style={styles.page}>
      <View style={[styles.block, styles.search]} />
      <View style={[styles.block, styles.banner]} />
      <Row count={4} style={styles.category} />
      <Row count={2} style={styles.product} />
      <Row count={2} style={styles.product} />
    </Pulse>
  );
}

function Row({ count, style }: { count: number; style: object }) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.block, style]} />
      ))}
    </View>
  );
}

function Pulse({ style, children }: { style: object; children: React.ReactNode }) {
  // The ref keeps one value across renders, so a new render does not restart the fade.
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    // From 1 to 0.5 and back at 700 ms each way, so one round takes 1.4 seconds; unmounting stops
    // it.
    const loop = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return (
    <Animated.View style={[style, { opacity }]} importantForAccessibility="no-hide-descendants" aria-hidden>
      {children}
    </Animated.View>
  );
}
