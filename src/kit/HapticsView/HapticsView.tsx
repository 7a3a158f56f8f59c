import { createContext, type ReactNode, useMemo } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";

/** Buttons play the pattern of the view around them when they are pressed, and not when a list is moved. */
export const HapticsContext = createContext<(() => void) | undefined>(undefined);

export interface HapticsViewProps {
  /** A firm press without one. */
  hapticsStyle?: string;
  /** No feedback; what stands inside keeps working. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const firmPress = () =>
  Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_HEAVY : AndroidHapticsStyles.CONFIRM;

export function HapticsView({ hapticsStyle = firmPress(), disabled, style, children }: HapticsViewProps) {
  const play = useMemo(
    () => (disabled ? undefined : () => platform.haptics?.trigger(hapticsStyle)),
    [disabled, hapticsStyle],
  );
  return (
    <View style={style}>
      <HapticsContext value={play}>{children}</HapticsContext>
    </View>
  );
}
