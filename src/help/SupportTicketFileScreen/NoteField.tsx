/*
 * Renders the note's input with a counter of the characters left; the text itself belongs to the
 * parent, which also cuts it to length.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";
import { roomLeft } from "./ticketDraft";

/** From here on the counter warns. */
const littleRoom = 125;

export function NoteField({ note, onChange }: { note: string; onChange: (text: string) => void }) {
  const left = roomLeft(note);
  // Zero has to be tested first, since it is also within `littleRoom`. A note of 374 characters
  // leaves 126 and no warning, 375 leave 125 and warn, and 500 leave 0 and get `noRoom`.
  const warning = left === 0 ? styles.noRoom : left <= littleRoom && styles.littleRoom;
  const label = I18n.t("support_ticket_note");
  return (
    <>
      <Text allowFontScaling style={styles.label}>
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
        multiline
        value={note}
        onChangeText={onChange}
        placeholder={I18n.t("support_ticket_note_placeholder")}
        placeholderTextColor={ThemeManager.colors.steelColor()}
        style={styles.note}
      />
      <Text style={[styles.counter, warning]}>{I18n.t("support_ticket_note_left", { count: left })}</Text>
      <Text allowFontScaling style={styles.footnote}>
        {I18n.t("support_ticket_footnote")}
      </Text>
    </>
  );
}
