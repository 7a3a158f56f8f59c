/*
 * Draws one option of a group as a bordered cell with an optional icon and note. It keeps no
 * state: a press only calls `onPress`, and the cell looks chosen once its parent passes `isChosen`
 * again.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { Text } from "../../src/kit/Text";
import { Touchable } from "../../src/kit/Touchable";
import { StyleSheet } from "../../src/theme/StyleSheet";

interface Props {
  title: string;
  /** Beneath it. */
  note?: string;
  icon?: ReactNode;
  /**
   * Sets both the look and the state that screen readers are told.
   */
  isChosen: boolean;
  /** Others can be chosen along with it. */
  isMulti?: boolean;
  /**
   * Blocks the press but doesn't change the look, so a paler cell has to come from `style`.
   */
  disabled?: boolean;
  onPress: () => void;
  /**
   * Applied last, so it also overrides the border and background of a chosen cell.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A day, a time of it, or how often. */
export const ChoiceCell = (props: Props) => {
  const { title, note, icon, isChosen, isMulti, disabled, onPress, style, titleStyle } = props;
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole={isMulti ? "checkbox" : "radio"}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.cell, isChosen && styles.chosen, style]}
    >
      {icon}
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  cell: {
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    minHeight: 48,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  chosen: { borderColor: "$accentColor", backgroundColor: "$groceryLightAccent" },
  title: { fontSize: 14, fontWeight: "bold", textAlign: "center" },
  note: { fontSize: 13, textAlign: "center", color: "$steelColor" },
});
