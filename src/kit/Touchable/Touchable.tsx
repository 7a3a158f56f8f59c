import { useContext } from "react";
import { type GestureResponderEvent, TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { HapticsContext } from "../HapticsView";
import { CanFocus } from "./CanFocus";
import { useTouchArea } from "./useTouchArea";

export interface TouchableProps extends TouchableOpacityProps {
  /** What a screen reader says; undefined where the texts inside say it all. */
  accessibilityLabel: string | undefined;
  isBusy?: boolean;
}

/** What every pressable stands on: a role, a spoken name, and room enough for a finger. */
export function Touchable(props: TouchableProps) {
  const { onPress, disabled, isBusy, accessibilityState, children, ...rest } = props;
  const playHaptics = useContext(HapticsContext);
  const canFocus = useContext(CanFocus);
  const { touchable, area } = useTouchArea(props);
  const press = (event: GestureResponderEvent) => {
    playHaptics?.();
    onPress?.(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={touchable.hitSlop}
      focusable={canFocus}
      // The browser's toolkit reads no other form of these. Callers may write them so themselves.
      aria-busy={isBusy || undefined}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      {...rest}
      onLayout={touchable.onLayout}
      accessibilityState={{ ...accessibilityState, disabled: Boolean(disabled), busy: Boolean(isBusy) }}
      disabled={Boolean(disabled || isBusy)}
      onPress={press}
    >
      {area}
      {children}
    </TouchableOpacity>
  );
}
