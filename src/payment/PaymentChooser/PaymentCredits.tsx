import type { ReactNode } from "react";
import { View } from "react-native";
import { Loader } from "../../kit/Loader";
import { RadioRow } from "../../kit/RadioRow";
import { SwitchFace } from "../../kit/Switch";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";

export interface PaymentCreditsProps {
  title?: string;
  /** Such as the balance, and what is left to pay. */
  note?: ReactNode;
  isUsed: boolean;
  onChange: (isUsed: boolean) => void;
  /** A switch in place of a box to tick. */
  isSwitch?: boolean;
  /** The change is on its way to the server. */
  isLoading?: boolean;
  isBusy?: boolean;
}

/** What the shop owes the customer pays first, if the customer likes. */
export function PaymentCredits(props: PaymentCreditsProps) {
  const { title, note, isUsed, onChange, isSwitch, isLoading, isBusy } = props;
  const toggle = () => onChange(!isUsed);
  if (!isSwitch) {
    return (
      <RadioRow
        isMulti
        title={title}
        note={note}
        isSelected={isUsed}
        isLoading={isLoading}
        disabled={isBusy}
        onPress={toggle}
        style={styles.row}
      />
    );
  }
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="switch"
      aria-checked={isUsed}
      activeOpacity={1}
      disabled={isBusy}
      onPress={toggle}
      style={[styles.row, styles.switch]}
    >
      <SwitchFace value={isUsed} circleSize={15} barHeight={20} switchLeftPx={3} switchRightPx={3}>
        {isLoading ? <Loader size={20} /> : null}
      </SwitchFace>
      <View style={styles.texts}>{note}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 8 },
  switch: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 2 },
});
