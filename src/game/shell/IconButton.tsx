/*
 * Draws a pressable icon for the headers of the game. Whether there is a press handler decides a
 * single flag, which goes to the haptics wrapper and to the touchable inside it. The styles of the
 * caller come last in each list, so they win over the defaults.
 */
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { Image, type ImageSource } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { lightPress } from "./haptics";

interface Props {
  icon: ImageSource;
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** An icon of a header. Without a press handler it is disabled. */
export function IconButton({ icon, label, onPress, style, iconStyle }: Props) {
  // Both wrappers take this one flag, so that haptics and press are switched off together.
  const disabled = typeof onPress !== "function";
  return (
    <HapticsView hapticsStyle={lightPress()} disabled={disabled}>
      <Touchable
        accessibilityLabel={label}
        disabled={disabled}
        onPress={onPress}
        style={[styles.button, style]}
      >
        <Image source={icon} style={[styles.icon, iconStyle]} />
      </Touchable>
    </HapticsView>
  );
}

/**
 * An icon of 24 in a box of 40 leaves (40 - 24) / 2 = 8 on each side that still takes the press.
 */
const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  icon: { width: 24, height: 24 },
});
