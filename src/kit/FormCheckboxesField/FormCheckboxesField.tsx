/*
 * Shows a list of options as tickable rows in a scroll view, all bound to one form field that
 * holds a list. Each row looks its own value up in that list to pick its icon and accessibility
 * state. A press passes the list through toggleValue and hands the result to the form, which
 * redraws the rows.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { ScrollView } from "../ScrollView";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useFormField } from "../useFormField";

export interface FormCheckboxesFieldProps {
  /** The name of the field, which holds the list of the ticked values. */
  id: string;
  data: readonly { title: string; value: unknown }[];
  title?: string;
  /** These take the place of the field's own. */
  titleStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A new list each time: the old one may be the form's initial value. */
function toggleValue(values: readonly unknown[] | undefined, value: unknown): unknown[] {
  // A field that was never set counts as an empty list, so the first tick makes a list of one.
  const held = values ?? [];
  // Newly ticked values go to the end: ["refund"] becomes ["refund", "gift"], and unticking
  // "refund" then leaves ["gift"]. Unticking the last one leaves an empty list, not undefined.
  return held.includes(value) ? held.filter((one) => one !== value) : [...held, value];
}

export function FormCheckboxesField(props: FormCheckboxesFieldProps) {
  const { id, data, title, titleStyle, labelStyle, style } = props;
  const { value: ticked, setValue } = useFormField<readonly unknown[]>(id);
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  return (
    <View style={style}>
      {title ? (
        <Text allowFontScaling style={titleStyle ?? styles.title}>
          {title}
        </Text>
      ) : null}
      <ScrollView
        offsetHeader="none"
        style={styles.list}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
      >
        {data.map((entry, index) => {
          // Objects are matched by identity, so one in data must be the very one the form holds.
          const isTicked = Boolean(ticked?.includes(entry.value));
          return (
            <Touchable
              key={index}
              accessibilityRole="checkbox"
              accessibilityLabel={entry.title}
              accessibilityState={{ checked: isTicked }}
              activeOpacity={1}
              onPress={() => setValue(toggleValue(ticked, entry.value))}
              style={styles.row}
            >
              <Text allowFontScaling style={labelStyle ?? styles.label}>
                {entry.title}
              </Text>
              <Image source={isTicked ? checkboxChecked() : checkboxUnchecked()} style={styles.icon} />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * A flex of -1 sizes the list by its content and lets it shrink when room is short.
 */
const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: "600", marginBottom: 15 },
  list: { flex: -1, backgroundColor: "transparent" },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", paddingVertical: 10 },
  label: { fontSize: 16, flexShrink: 1 },
  icon: { width: 18, height: 18 },
});
