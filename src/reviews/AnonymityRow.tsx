/*
 * Reads and writes the boolean field isAnonymous of the surrounding form, so it keeps no state of
 * its own and has to stand inside such a form. The name line and the switch get the same value and
 * can't disagree. The switch is only a face: the press is taken by the whole row around it.
 */
import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { SwitchFace } from "../kit/Switch";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useFormField } from "../kit/useFormField";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import { Poster } from "./Poster";

interface Props {
  displayName?: string;
  /** The customer has changed it. */
  onChange?: () => void;
}

/** Under which name the review of the enclosing form will stand, and the choice to give none. */
export function AnonymityRow({ displayName, onChange }: Props) {
  const { value, setValue } = useFormField<boolean>("isAnonymous");
  // A field that was never set counts as false, so the first press stores true.
  const isAnonymous = Boolean(value);
  const toggle = () => {
    // The form is given the new value first, then the caller is told. onChange carries no value;
    // whoever needs it reads the form.
    setValue(!isAnonymous);
    onChange?.();
  };
  const { accentColor, grayColor } = ThemeManager.colors;
  return (
    <View style={styles.block}>
      <Poster label="posting_as" displayName={displayName} isAnonymous={isAnonymous} />
      <Touchable
        accessibilityRole="switch"
        accessibilityLabel={I18n.t("post_anonymously")}
        accessibilityState={{ checked: isAnonymous }}
        onPress={toggle}
        style={styles.row}
      >
        <Text style={styles.text}>{I18n.t("post_anonymously")}</Text>
        <SwitchFace value={isAnonymous} backgroundActive={accentColor()} backgroundInactive={grayColor()} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  text: { flex: 1, fontSize: 14 },
});
