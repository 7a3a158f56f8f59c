/*
 * Draws the riders' animated label and, where there is an estimate, a glowing row in which the
 * text slides in from the label's side. The slide waits until the block is in view and a text
 * exists, then runs once for as long as the component is mounted.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../i18n/I18n";
import { useStillness } from "../../../kit/useStillness";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { DeliveryText, type DeliveryTextProps } from "../DeliveryText";

interface Props {
  /** Missing where the server doesn't say when. */
  text?: DeliveryTextProps;
  isViewable: boolean;
}

const distance = 100;
const duration = 600;
const glow = ["rgba(254, 224, 0, 0.2)", "rgba(254, 224, 0, 0)"];

/** The riders' label; the estimate slides in beside it when the customer first sees it. */
export function DartexEstimate({ text, isViewable }: Props) {
  const isStill = useStillness();
  // A ref, so that setting it causes no new render.
  const isAnimated = useRef(false);
  const opacity = useRef(new Animated.Value(0)).current;
  // Starts 100 to the left, or 100 to the right in right-to-left languages, and ends at 0.
  const translateX = useRef(new Animated.Value(I18n.isRTL() ? distance : -distance)).current;
  // The effect depends on this flag, not on text, whose object may be new on each render.
  const hasText = text !== undefined;

  useEffect(() => {
    if (!isViewable || !hasText || isAnimated.current) return;
    isAnimated.current = true;
    // With stillness asked for, the duration is 0 but the animation still has to run: the text
    // starts at opacity 0 and would otherwise stay invisible.
    const move = (value: Animated.Value, toValue: number, easing: (at: number) => number) =>
      Animated.timing(value, { toValue, duration: isStill ? 0 : duration, easing, useNativeDriver: true });
    requestAnimationFrame(() =>
      Animated.parallel([
        move(opacity, 1, Easing.out(Easing.ease)),
        move(translateX, 0, Easing.linear),
      ]).start(),
    );
  }, [isViewable, hasText, isStill, opacity, translateX]);

  const { Gradient, VectorAnimation } = platform.views;
  const label = (
    <VectorAnimation
      source={ThemeManager.images.dartexPDPFlagAnimation()}
      autoPlay
      loop={false}
      style={[styles.label, text && styles.labelOverRow]}
    />
  );
  if (!text) return label;
  // Mirrors the glow, so that it fades away from the label in both directions of reading.
  const [start, end] = I18n.isRTL() ? [1, 0] : [0, 1];
  return (
    <View style={styles.row}>
      <Gradient
        colors={glow}
        locations={[0.5, 0.8]}
        start={{ x: start, y: 0 }}
        end={{ x: end, y: 0 }}
        style={fill}
      />
      <Animated.View style={[styles.text, { opacity, transform: [{ translateX }] }]}>
        <DeliveryText {...text} />
      </Animated.View>
      {label}
    </View>
  );
}

/**
 * The text's start padding of 113 is the label's width of 105 plus a gap of 8; change them
 * together.
 */
const styles = StyleSheet.create({
  row: { minHeight: 32.3, justifyContent: "center", overflow: "hidden", borderRadius: 8 },
  text: { paddingStart: 113 },
  label: { width: 105, height: 32 },
  labelOverRow: { position: "absolute", top: 0, start: 0, height: 32.3 },
});
