/*
 * Shows the note field with its title, a character counter and, where there is a minimum, a hint.
 * The text belongs to the parent: each change goes up through onChange and comes back as note. The
 * field enforces only the maximum; the minimum is merely displayed here.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  note: string;
  /** How many characters it has to have; 0 where the shop doesn't say. */
  min: number;
  /**
   * Undefined means no cap, and the counter then shows "12" instead of "12/200".
   */
  max: number | undefined;
  onChange: (note: string) => void;
}

export function NoteBlock({ note, min, max, onChange }: Props) {
  const title = I18n.t("claims_note_describe_issue");
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.noteTitle}>
        {title}
      </Text>
      <TextInput
        accessibilityLabel={title}
        multiline
        autoCorrect
        maxLength={max}
        value={note}
        onChangeText={onChange}
        placeholder={I18n.t("claims_note_placeholder")}
        placeholderTextColor={ThemeManager.colors.steelColor()}
        style={styles.note}
      />
      <Text style={styles.counter}>{max === undefined ? note.length : `${note.length}/${max}`}</Text>
      {min > 0 ? (
        <Text style={styles.footnote}>{I18n.t("claims_min_characters", { value: min })}</Text>
      ) : null}
    </View>
  );
}
