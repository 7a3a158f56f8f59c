/*
 * Draws an on/off switch whose knob slides along a track, either bare or made pressable. `Switch`
 * wraps `SwitchFace` in a touchable and passes the drawing props through; a press only calls
 * `onValueChange` with the opposite value. The knob moves once the parent passes the new `value`
 * back, which starts the animation, while the track changes its colour at once.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { Animated, I18nManager, type StyleProp, View, type ViewStyle } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { Animation } from "../Animation";
import { Touchable } from "../Touchable";

interface SwitchFaceProps {
  value: boolean;
  circleSize?: number;
  circleBorderWidth?: number;
  /**
   * Laid over the knob's own styles, so a `transform` in it would replace the one that moves the
   * knob.
   */
  innerCircleStyle?: StyleProp<ViewStyle>;
  barHeight?: number;
  /** Room between the knob and the ends of the track. */
  switchLeftPx?: number;
  switchRightPx?: number;
  /** The length of the track in knobs. */
  switchWidthMultiplier?: number;
  backgroundActive?: string;
  backgroundInactive?: string;
  /** On the knob. */
  children?: ReactNode;
}

export interface SwitchProps extends SwitchFaceProps {
  accessibilityLabel: string;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
}

/** The drawing of a switch, for rows that are pressed as a whole. */
export function SwitchFace(props: SwitchFaceProps) {
  const { value, circleSize = 22, barHeight = 26, circleBorderWidth = 0 } = props;
  const { switchLeftPx = 2, switchRightPx = 2, switchWidthMultiplier = 2 } = props;
  const { backgroundActive = ThemeManager.colors.accentColor() } = props;
  const { backgroundInactive = ThemeManager.colors.grayColor() } = props;
  const width = circleSize * switchWidthMultiplier;
  // How far the knob slides. With the defaults the track is 22 * 2 = 44 long, and 44 - 22 - 2 - 2
  // leaves 18.
  const way = width - circleSize - switchLeftPx - switchRightPx;
  // Begins at the end that fits the first `value`, so a switch that is on from the start doesn't
  // slide there. The ref keeps the same animated value across renders.
  const position = useRef(new Animated.Value(value ? 1 : 0)).current;
  // Runs between 0 (off) and 1 (on), which is multiplied by `way` to place the knob. From right to
  // left the distance is negated, because `translateX` isn't mirrored as `paddingStart` is.
  useEffect(() => Animation.perform(position, value ? 1 : 0, 150), [position, value]);

  return (
    <View
      style={{
        width,
        height: barHeight,
        borderRadius: barHeight / 2,
        justifyContent: "center",
        paddingStart: switchLeftPx,
        backgroundColor: value ? backgroundActive : backgroundInactive,
      }}
    >
      <Animated.View
        style={[
          {
            width: circleSize,
            height: circleSize,
            borderRadius: circleSize / 2,
            borderWidth: circleBorderWidth,
            backgroundColor: ThemeManager.colors.whiteColor(),
            transform: [{ translateX: Animated.multiply(position, I18nManager.isRTL ? -way : way) }],
          },
          props.innerCircleStyle,
        ]}
      >
        {props.children}
      </Animated.View>
    </View>
  );
}

/** On or off. It shows what it is given, and changes when that does. */
export function Switch({ accessibilityLabel, onValueChange, disabled, ...face }: SwitchProps) {
  // The new value is worked out from the one shown, so two presses before the parent renders again
  // ask for the same change.
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: face.value }}
      activeOpacity={0.9}
      disabled={disabled}
      onPress={() => onValueChange(!face.value)}
      style={disabled && { opacity: 0.5 }}
    >
      <SwitchFace {...face} />
    </Touchable>
  );
}
