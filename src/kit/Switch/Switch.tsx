import { useEffect, useRef } from "react";
import { Animated, I18nManager, type StyleProp, View, type ViewStyle } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { Animation } from "../Animation";
import { Touchable } from "../Touchable";

export interface SwitchProps {
  accessibilityLabel: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  circleSize?: number;
  circleBorderWidth?: number;
  innerCircleStyle?: StyleProp<ViewStyle>;
  barHeight?: number;
  /** Room between the knob and the ends of the track. */
  switchLeftPx?: number;
  switchRightPx?: number;
  /** The length of the track in knobs. */
  switchWidthMultiplier?: number;
  backgroundActive?: string;
  backgroundInactive?: string;
}

/** On or off. It shows what it is given, and changes when that does. */
export function Switch(props: SwitchProps) {
  const { value, onValueChange, circleSize = 22, barHeight = 26, circleBorderWidth = 0 } = props;
  const { switchLeftPx = 2, switchRightPx = 2, switchWidthMultiplier = 2 } = props;
  const { backgroundActive = ThemeManager.colors.accentColor() } = props;
  const { backgroundInactive = ThemeManager.colors.grayColor() } = props;
  const width = circleSize * switchWidthMultiplier;
  const way = width - circleSize - switchLeftPx - switchRightPx;
  const position = useRef(new Animated.Value(value ? 1 : 0)).current;
  useEffect(() => Animation.perform(position, value ? 1 : 0, 150), [position, value]);

  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={{ checked: value }}
      activeOpacity={0.9}
      disabled={props.disabled}
      onPress={() => onValueChange(!value)}
      style={props.disabled && { opacity: 0.5 }}
    >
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
        />
      </View>
    </Touchable>
  );
}
