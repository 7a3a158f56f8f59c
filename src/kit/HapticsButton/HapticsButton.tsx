/*
 * Wraps a button in a view that supplies its haptic pattern, picked by platform.
 */
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import type { AndroidHapticsStyle } from "../../utils/AndroidHapticsStyles";
import type { IOSHapticsStyle } from "../../utils/IOSHapticsStyles";
import { Button, type ButtonProps } from "../Button";
import { HapticsView } from "../HapticsView";

/**
 * Both patterns are required, since the platform is only looked at when drawing.
 */
export type HapticsButtonProps = ButtonProps & {
  iosHapticsStyle: IOSHapticsStyle;
  androidHapticsStyle: AndroidHapticsStyle;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A button that is felt when it is pressed. */
export function HapticsButton(props: HapticsButtonProps) {
  // What is left in `button` goes on untouched; `containerStyle` is for the view around it.
  const { iosHapticsStyle, androidHapticsStyle, containerStyle, ...button } = props;
  // A loading button counts as disabled here, so a press that does nothing is not felt either.
  return (
    <HapticsView
      hapticsStyle={Platform.OS === "android" ? androidHapticsStyle : iosHapticsStyle}
      disabled={Boolean(button.disabled || button.isLoading)}
      style={containerStyle}
    >
      <Button {...button} />
    </HapticsView>
  );
}
