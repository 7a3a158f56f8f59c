/*
 * Draws the checkbox for the terms, their text and a link to the return policy. The accepted state
 * belongs to the parent: a press on the box or on the text calls `onToggle`, and the new value
 * comes back as `isAccepted`.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  restockingFeesText: string | undefined;
  isAccepted: boolean;
  onToggle: () => void;
  showReturnPolicy: () => void;
}

export function TermsRow({ restockingFeesText, isAccepted, onToggle, showReturnPolicy }: Props) {
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  // An empty fee text falls back to the standard text just as a missing one does. The same words
  // label the checkbox, so a screen reader says what is being accepted.
  const terms = restockingFeesText || I18n.t("return_policy_text");
  return (
    <View style={styles.terms}>
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={terms}
        aria-checked={isAccepted}
        onPress={onToggle}
      >
        <Image source={isAccepted ? checkboxChecked() : checkboxUnchecked()} style={styles.checkbox} />
      </Touchable>
      <Text onPress={onToggle} style={styles.termsText}>
        {terms}{" "}
        <Text accessibilityRole="link" onPress={showReturnPolicy} style={styles.link}>
          {I18n.t("return_policy_link")}
        </Text>
      </Text>
    </View>
  );
}
