/*
 * Draws a pressable row that shows a written note or, while there is none, a title that prompts
 * for one. Whether a note is left after trimming decides three things together: the text, its bold
 * weight and the icon at the end. The row keeps no state: a press goes to `onPress`, and a new
 * note has to come back as a prop.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface NoteRowProps {
  title: string;
  icon: ImageSource;
  /**
   * Spaces alone count as no note, so the title is shown for them.
   */
  note?: string;
  /** Opens it to write, as a `TextSheet` does. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A note that goes with the order. */
export function NoteRow({ title, icon, note: written, onPress, style }: NoteRowProps) {
  // Some servers make a number of a note such as "1004".
  const note = String(written ?? "").trim();
  const { foodNoteEdit, plus } = ThemeManager.icons;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.row, style]}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={2} style={[styles.text, note ? styles.note : null]}>
        {note || title}
      </Text>
      <Image source={(note ? foodNoteEdit : plus)()} resizeMode="contain" style={styles.end} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 15 },
  note: { fontWeight: "bold" },
  end: { width: 18, height: 18 },
});
