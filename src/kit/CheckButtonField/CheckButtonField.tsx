/*
 * Binds a checkbox to a form field. The value lives in the form and comes in through input, while
 * the error comes from meta; the component itself keeps only whether it was pressed. A press
 * anywhere on the row, title included, sends the opposite value to the form, which then hands down
 * the new value and error.
 */
import { useState } from "react";
import { I18nManager, type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { FieldBinding } from "../FieldBinding";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface CheckButtonFieldProps extends FieldBinding<boolean> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** Nobody is told off for a box that they never touched: its error shows after the first press. */
export function CheckButtonField({ input, meta, title, style }: CheckButtonFieldProps) {
  const [changed, setChanged] = useState(false);
  // Only true counts as ticked, so a field without a value yet is drawn and spoken as unticked.
  const isChecked = input.value === true;
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  const toggle = () => {
    input.onChange(!input.value);
    // Nothing sets this back, so from here on the error follows the form until the component is
    // unmounted.
    setChanged(true);
  };
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      accessibilityState={{ checked: isChecked }}
      onPress={toggle}
      style={[styles.container, style]}
    >
      <Image source={isChecked ? checkboxChecked() : checkboxUnchecked()} style={styles.icon} />
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
        {changed && meta.error ? (
          <View style={styles.errorArea} accessibilityLiveRegion="polite">
            <Text allowFontScaling style={styles.error}>
              {meta.error}
            </Text>
          </View>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row" },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, marginStart: 10, minHeight: 20, justifyContent: "center" },
  title: { fontSize: 12, color: "$steelColor" },
  errorArea: {
    paddingTop: () => (I18nManager.isRTL ? 0 : 5),
    minHeight: () => (I18nManager.isRTL ? 24 : 18),
  },
  error: { fontSize: 12, color: "$redColor" },
});
