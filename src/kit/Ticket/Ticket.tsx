import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface TicketProps {
  children: ReactNode;
  /** How wide the notches are. */
  notch: number;
  borderWidth?: number;
  borderColor?: string;
  isDashed?: boolean;
  /** What the ticket lies on, which shows through the notches. */
  ground?: string;
  style?: StyleProp<ViewStyle>;
}

/** A box with a half-round notch in the middle of each side, like a ticket to tear off. */
export function Ticket(props: TicketProps) {
  const { notch, borderWidth = 1, isDashed = false, style } = props;
  const { borderColor = ThemeManager.colors.greenColor(), ground = ThemeManager.colors.whiteColor() } = props;
  const border: ViewStyle = { borderWidth, borderColor, borderStyle: isDashed ? "dashed" : "solid" };
  const outside = notch / 2 + borderWidth;
  const circle = { width: notch, height: notch, marginTop: -notch / 2, borderRadius: notch / 2 };
  // Takes away the half that stands outside.
  const cover = { width: outside - borderWidth / 2, height: notch + 2, marginTop: -notch / 2 - 1 };
  return (
    <View style={[border, style]}>
      {props.children}
      {(["start", "end"] as const).map((side) => (
        <View key={side} pointerEvents="none" style={[styles.side, { [side]: -outside }]}>
          <View
            style={[styles.notch, border, circle, { backgroundColor: ground, [side]: borderWidth / 2 }]}
          />
          <View style={[styles.notch, cover, { backgroundColor: ground, [side]: 0 }]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  side: { position: "absolute", top: "50%" },
  notch: { position: "absolute" },
});
