import { useContext } from "react";
import { type GestureResponderEvent, TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { HapticsContext } from "../HapticsView";
import { About } from "./About";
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
  const { accessibilityRole = "button", accessibilityLabel: label } = props;
  const about = useContext(About);
  // A choice is named by itself, within its group. A name from the server may be a number, whatever its type says.
  const isVague = accessibilityRole === "button" && label && !String(label).includes(about ?? "");
  const subject = isVague ? about : undefined;
  const { touchable, area } = useTouchArea(props);
  const press = (event: GestureResponderEvent) => {
    if (!onPress) return;
    playHaptics?.();
    onPress(event);
  };
  return (
    <TouchableOpacity
      accessibilityRole={accessibilityRole}
      hitSlop={touchable.hitSlop}
      focusable={canFocus}
      // The browser's toolkit reads no other form of these. Callers may write them so themselves.
      aria-busy={isBusy || undefined}
      aria-checked={accessibilityState?.checked}
      aria-expanded={accessibilityState?.expanded}
      aria-current={accessibilityState?.selected || undefined}
      {...rest}
      accessibilityLabel={subject ? `${label}: ${subject}` : label}
      onLayout={touchable.onLayout}
      accessibilityState={{ ...accessibilityState, disabled: Boolean(disabled), busy: Boolean(isBusy) }}
      disabled={Boolean(disabled || isBusy)}
      // The chosen one of several can be found, but not chosen again.
      activeOpacity={onPress ? rest.activeOpacity : 1}
      onPress={press}
    >
      {area}
      {children}
    </TouchableOpacity>
  );
}
