/*
 * Draws a box with the name that a review is posted under, an edit button, the title where there
 * is one, and the comment. It keeps no state, and a press on the button goes straight to the
 * caller.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";

interface Props {
  displayName?: string;
  /**
   * Wins over displayName: where both are given, the word for anonymous is shown.
   */
  isAnonymous?: boolean;
  title?: string;
  comment?: string;
  onPressEdit: () => void;
}

/** What the customer wrote, and the way to change it. */
export function CommentPreview({ displayName, isAnonymous, title, comment, onPressEdit }: Props) {
  // The comment decides on the whole box. Without it, or with an empty one, a title alone isn't
  // shown either, and there is no edit button.
  if (!comment) return null;
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Text style={styles.name}>
          {I18n.t("posted_as")}{" "}
          <Text style={styles.bold}>{isAnonymous ? I18n.t("anonymous") : displayName}</Text>
        </Text>
        <Button title={I18n.t("edit")} onPress={onPressEdit} textStyle={styles.link} />
      </View>
      {title ? <Text style={styles.bold}>{title}</Text> : null}
      <Text>{comment}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: "$lightGrayColor" },
  header: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  name: { flex: 1 },
  bold: { fontWeight: "bold" },
  link: { textDecorationLine: "underline", color: "$accentColor" },
});
