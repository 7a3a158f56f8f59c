/*
 * Ties a labelled checkbox to a boolean form field, where no value counts as unchecked. A press
 * tells onToggle the wanted state and then writes it to the field, unless shouldOverrideToggle
 * leaves the writing to the owner.
 */
import type { StyleProp, TextStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useFormField } from "../../kit/useFormField";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  id: string;
  label: string;
  /**
   * Merged after the default label style, so it wins where both set the same property.
   */
  labelStyle?: StyleProp<TextStyle>;
  isDisabled?: boolean;
  /** Hears what the customer wants the box to say. */
  onToggle?: (isChecked: boolean) => void;
  /** The box then changes only when its owner sets the field. */
  shouldOverrideToggle?: boolean;
}

export function GiftCardsFormCheckbox(props: Props) {
  const { id, label, labelStyle, isDisabled, onToggle, shouldOverrideToggle } = props;
  const { value = false, setValue } = useFormField<boolean>(id);
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  // With an unchecked box, onToggle hears true and the field is set to true. When overridden, the
  // field and so the picture stay as they are, and another press asks for true again.
  const toggle = () => {
    onToggle?.(!value);
    if (!shouldOverrideToggle) setValue(!value);
  };
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: value }}
      activeOpacity={1}
      disabled={isDisabled}
      onPress={toggle}
      style={styles.row}
    >
      <Image source={value ? checkboxChecked() : checkboxUnchecked()} style={styles.box} />
      <Text allowFontScaling style={[styles.label, labelStyle]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  box: { width: 20, height: 20 },
  label: { flex: 1, fontSize: "$appFontBody", color: "$steelColor" },
});
