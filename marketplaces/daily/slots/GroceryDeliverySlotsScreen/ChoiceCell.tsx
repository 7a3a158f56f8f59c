/*
 * Draws one option of a radio group as a bordered cell with a title and, if there is one, a note.
 * It keeps no state: whoever shows it decides what is chosen, and a press only reports back.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

interface Props {
  title: string;
  /** Beneath it. */
  note?: string;
  /**
   * Sets both the colours and `aria-checked`, so what is seen and what is read out agree.
   */
  isChosen: boolean;
  onPress: () => void;
  /**
   * Comes last in the list of styles, so it overrides the cell's own and the chosen look.
   */
  style?: StyleProp<ViewStyle>;
}

/** A day, or a time of it. */
export const ChoiceCell = ({ title, note, isChosen, onPress, style }: Props) => (
  <Touchable
    accessibilityLabel={undefined}
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.cell, isChosen && styles.chosen, style]}
  >
    <Text style={styles.title}>{title}</Text>
    {note ? <Text style={styles.note}>{note}</Text> : null}
  </Touchable>
);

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
