/*
 * Draws up to three steps of the form: the reason, its sub-reason and a free note. What is visible
 * follows from the draft alone, and each input goes back through `onChange` as an update of the
 * newest draft. A reason passes through `chooseReason`, which also resets what hangs on it, while
 * the sub-reason and the note replace just their own field.
 */
import type { Dispatch, SetStateAction } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { TextInput } from "../../kit/TextInput";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { ChoiceButton } from "../ChoiceButton";
import type { ReturnReason } from "../ReturnData";
import { chooseReason, type ReturnDraft } from "./returnDraft";
import { SectionTitle } from "./SectionTitle";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  reasonList: readonly ReturnReason[] | undefined;
  draft: ReturnDraft;
  /**
   * The setter of the whole draft. Passing it functions keeps what changed elsewhere in the form
   * while a choice was open.
   */
  onChange: Dispatch<SetStateAction<ReturnDraft>>;
}

const sheetHeight = 400;
/**
 * The field takes no more characters than this. `isComplete` doesn't look at the length, only at
 * whether a needed note is empty.
 */
const longestNote = 1000;

/** The reason, what exactly it is, and room for more words. Each appears once the one before is answered. */
export function ReasonSections({ navigator, reasonList, draft, onChange }: Props) {
  // `chooseReason` clears the sub-reason, so a change to a reason with sub-reasons hides the note
  // field again, while the text typed before stays in the draft.
  const { selectedReason, selectedSubReason, note } = draft;
  // A missing list and an empty one both count as none, as in `isComplete`. Otherwise the note
  // would wait for a choice that nobody can make.
  const hasSubReasons = Boolean(selectedReason?.subReasonList?.length);
  const label = I18n.t("return_note_tell_us_more");
  return (
    <>
      <View style={styles.section}>
        <SectionTitle title={I18n.t("return_reason_question")} />
        <ChoiceButton
          navigator={navigator}
          list={reasonList}
          selected={selectedReason}
          placeholder={I18n.t("return_reason_question_text")}
          overlayHeight={sheetHeight}
          onSelect={(reason) => onChange((now) => chooseReason(now, reason))}
        />
      </View>
      {hasSubReasons ? (
        <View style={styles.section}>
          <SectionTitle title={I18n.t("return_subreason_question")} />
          <ChoiceButton
            navigator={navigator}
            list={selectedReason?.subReasonList}
            selected={selectedSubReason}
            placeholder={I18n.t("return_subreason_question_text")}
            overlayHeight={sheetHeight}
            onSelect={(subReason) => onChange((now) => ({ ...now, selectedSubReason: subReason }))}
          />
        </View>
      ) : null}
      {selectedReason && (!hasSubReasons || selectedSubReason) ? (
        <View style={styles.section}>
          <SectionTitle
            title={label}
            note={selectedSubReason?.isNoteMandatory ? undefined : I18n.t("return_optional")}
          />
          <TextInput
            accessibilityLabel={label}
            multiline
            autoCorrect
            maxLength={longestNote}
            value={note}
            onChangeText={(text) => onChange((now) => ({ ...now, note: text }))}
            placeholder={I18n.t("return_note_placeholder")}
            placeholderTextColor={ThemeManager.colors.steelColor()}
            style={styles.note}
          />
        </View>
      ) : null}
    </>
  );
}
