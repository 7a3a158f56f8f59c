/*
 * Draws a question with its reasons as radio rows and a field for a free comment. It holds no
 * state: the chosen code and the comment come in as props and go back through the callbacks, so
 * the parent can clear or send them.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { StyleSheet } from "../../theme/StyleSheet";
import type { VIPCancelReason } from "../VIPService";

interface Props {
  title: string | undefined;
  /**
   * With an empty list, the comment field is left out along with the rows. The codes serve as
   * React keys too, so they have to differ from each other.
   */
  reasons: readonly VIPCancelReason[];
  /** The code of the chosen reason. */
  chosen: string;
  /**
   * Gets the code of the pressed row, or an empty string for a reason that came without one.
   */
  onChoose: (code: string) => void;
  comment: string;
  onChangeComment: (comment: string) => void;
}

/** Asks why a member leaves. */
export function Survey({ title, reasons, chosen, onChoose, comment, onChangeComment }: Props) {
  return (
    <>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {reasons.length > 0 ? (
        <>
          <View accessibilityRole="radiogroup" accessibilityLabel={title}>
            {reasons.map(({ reasonCode = "", text }) => (
              <RadioRow
                key={reasonCode}
                title={text}
                isSelected={reasonCode === chosen}
                onPress={() => onChoose(reasonCode)}
              />
            ))}
          </View>
          <TextInput
            value={comment}
            onChangeText={onChangeComment}
            accessibilityLabel={I18n.t("membership_cancellation_comment_placeholder")}
            placeholder={I18n.t("membership_cancellation_comment_placeholder")}
            multiline
            autoCapitalize="none"
            returnKeyType="done"
            style={styles.comment}
          />
        </>
      ) : null}
    </>
  );
}

/**
 * `textAlignVertical` matters on Android, where the text of a multiline field would otherwise
 * start halfway down the box.
 */
const styles = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 26, fontWeight: "bold" },
  comment: {
    height: 87,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey2",
    textAlignVertical: "top",
  },
});
