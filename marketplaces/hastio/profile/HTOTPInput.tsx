/*
 * Keeps the typed code in local state, draws it as a row of boxes and hands it to the parent once
 * they are all full.
 */
import { useState } from "react";
import { SegmentedTextInput } from "../../../src/kit/SegmentedTextInput";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTSpacing } from "../theme/tokens";

interface HTOTPInputProps {
  digitCount: number;
  /** Gets the code after each change that leaves no box empty. */
  onInputComplete: (code: string) => void;
}

export function HTOTPInput({ digitCount, onInputComplete }: HTOTPInputProps) {
  const [row, setRow] = useState("");
  const change = (next: string) => {
    setRow(next);
    // Blanks don't count: of four digits, "12 4" waits and "1234" goes out. Correcting a digit in
    // a full row hands the code over again.
    if (next.replace(/\s/g, "").length === digitCount) onInputComplete(next);
  };
  return (
    <SegmentedTextInput
      value={row}
      length={digitCount}
      keyboardType="number-pad"
      onChangeText={change}
      style={styles.row}
      boxStyle={styles.box}
      focusedBoxStyle={styles.focusedBox}
    />
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: "center", alignSelf: "stretch", gap: HTSpacing.level6 },
  box: { maxWidth: 56, height: 56, borderColor: HTColors.indicatorBackground },
  focusedBox: { borderColor: HTColors.primary },
});
