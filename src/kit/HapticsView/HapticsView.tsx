import { createContext, type ReactNode, useMemo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../platform";

/** Buttons play the pattern of the view around them when they are pressed, and not when a list is moved. */
export const HapticsContext = createContext<(() => void) | undefined>(undefined);

export interface HapticsViewProps {
  hapticsStyle: string;
  /** No feedback; what stands inside keeps working. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function HapticsView({ hapticsStyle, disabled, style, children }: HapticsViewProps) {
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
