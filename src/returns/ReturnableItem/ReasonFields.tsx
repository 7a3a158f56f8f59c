/*
 * Asks why a chosen item goes back, one question after another. The reason comes first, then a
 * sub-reason if the reason has any, then a free note. Nothing is kept here: the answers come in as
 * props, and presses and typing go back out through the callbacks.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ChoiceField } from "../ChoiceField";
import type { ReturnableItemProps } from "./ReturnableItem";

/** Why it goes back. What exactly is asked once the reason is known, and the note after that. */
export function ReasonFields(props: ReturnableItemProps) {
  const { isSelected, selectedReason, selectedSubReason, onNoteUpdate } = props;
  // A chosen item that still waits for its answer needs a selectedReason without a code. That
  // shows the question as an unanswered field, while no selectedReason at all shows nothing.
  if (!isSelected || !selectedReason) return null;
  // Decides when the note appears. A reason without sub-reasons shows it at once; one with a list
  // of two holds it back until selectedSubReason has a code, so an empty record there still counts
  // as unanswered.
  const hasSubReasons = present(selectedReason.subReasonList).length > 0;
  return (
    <>
      <ChoiceField
        text={selectedReason.name || I18n.t("return_reason_question_text")}
        isAnswered={Boolean(selectedReason.code)}
        onPress={props.onPressReasons}
      />
      {hasSubReasons ? (
        <ChoiceField
          text={selectedSubReason?.name || I18n.t("return_subreason_question_text")}
          isAnswered={Boolean(selectedSubReason?.code)}
          onPress={props.onPressSubReasons}
        />
      ) : null}
      {hasSubReasons && !selectedSubReason?.code ? null : (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("return_note_tell_us_more")}{" "}
            {selectedSubReason?.isNoteMandatory ? "" : I18n.t("return_optional")}
          </Text>
          <TextInput
            accessibilityLabel={I18n.t("return_note_tell_us_more")}
            multiline
            value={selectedReason.note ?? ""}
            onChangeText={onNoteUpdate}
            placeholder={I18n.t("return_note_placeholder")}
            placeholderTextColor={ThemeManager.colors.steelColor()}
            style={styles.note}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, fontWeight: "bold" },
  note: {
    height: 84,
    padding: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
    textAlignVertical: "top",
  },
});
