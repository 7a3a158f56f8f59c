/*
 * Draws a plan as a tappable picture that opens to its full height when chosen and shrinks to a
 * strip when not. The parent owns the choice: a tap just reports the plan, and the tile moves once
 * the new selection comes back as a prop.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Animated, Easing, PixelRatio } from "react-native";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface VIPPlanSelectProps {
  imageUrl?: string;
  /** Height in per cent of the width. */
  ratio?: number;
  /** The part of the height that shows while another plan is chosen. */
  collapsedPct?: number;
  /** What the picture says. */
  label?: string;
  planCode?: string;
  isTrialValid?: boolean;
  isSelected: boolean;
  showSelection: boolean;
  disabled?: boolean;
  /** Also called for the plan that the tile is created chosen with. */
  selectPlan: (planCode: string | undefined, isTrialValid: boolean | undefined) => void;
}

/** A plan as a picture, of which the chosen one is seen in full. */
export function VIPPlanSelect(props: VIPPlanSelectProps) {
  const { imageUrl, ratio, collapsedPct, label, isSelected, showSelection, disabled } = props;
  // Starts at the end that fits the first selection, so a tile doesn't animate open when it
  // appears.
  const openness = useRef(new Animated.Value(isSelected ? 1 : 0)).current;
  const select = useEffectEvent(() => props.selectPlan(props.planCode, props.isTrialValid));
  // Frozen at the first render, so the effect below reports a plan chosen from the start, while
  // later choices are reported by the tap alone and not twice.
  const isChosenAtFirst = useRef(isSelected).current;
  useEffect(() => {
    if (isChosenAtFirst) select();
  }, [isChosenAtFirst]);
  useEffect(() => {
    // The native driver can't animate layout properties such as maxHeight, so this runs in
    // JavaScript.
    Animated.timing(openness, {
      toValue: isSelected ? 1 : 0,
      duration: 500,
      easing: Easing.exp,
      useNativeDriver: false,
    }).start();
  }, [openness, isSelected]);

  // Comes after the hooks, which must run in the same order at every render. A tile without a
  // picture still reports its first selection.
  if (!imageUrl || !ratio || !collapsedPct) return null;
  const width = ThemeManager.metrics.screenWidth() - 36;
  // On a screen 360 wide the picture is 324 wide; a ratio of 62 gives 200.88, or 201 at one pixel
  // per point. A collapsed part of 0.42 then leaves 84.
  const height = PixelRatio.roundToNearestPixel((width * ratio) / 100);
  const maxHeight = openness.interpolate({
    inputRange: [0, 1],
    outputRange: [Math.floor(height * collapsedPct), height],
  });
  const { menuRadioChecked, menuRadioUnchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={() => props.selectPlan(props.planCode, props.isTrialValid)}
      style={[styles.tile, { width }, disabled && styles.faded]}
    >
      <Animated.View style={[styles.frame, { maxHeight }]}>
        <Image source={{ uri: imageUrl }} resizeMode="contain" style={{ width, height }} />
      </Animated.View>
      {showSelection ? (
        <Image source={(isSelected ? menuRadioChecked : menuRadioUnchecked)()} style={styles.mark} />
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { alignSelf: "center", marginBottom: "$edgeSpacing" },
  frame: { overflow: "hidden", borderRadius: 16 },
  faded: { opacity: 0.25 },
  mark: { position: "absolute", top: 20, end: 20, width: 32, height: 32 },
});
