/*
 * Draws reasons as pills that act as checkboxes, bound to a form field that holds the list of
 * chosen values. Each render reads that list to mark the pills, and a press writes back a new list
 * with the reason added or taken out, so the choice is kept in the form alone. The same pills go
 * either into a sideways scroller or into lines that wrap.
 */
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { ScrollView, View } from "react-native";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { useFormField } from "../../kit/useFormField";
import { StyleSheet } from "../../theme/StyleSheet";
import type { DeliveryReasonTag } from "../ReviewRecords";

interface Props {
  /** The name of the field that lists the chosen values. */
  id: string;
  label?: string;
  pillsData: readonly DeliveryReasonTag[];
  /** In one row that scrolls. */
  scrollView?: boolean;
  pillStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Reasons of the enclosing form, any number of them. */
export function FormReasonPillsField(props: Props) {
  const { id, label, pillsData, scrollView = true, pillStyle, style } = props;
  const { value, setValue } = useFormField<readonly string[]>(id);
  const chosen = value || [];
  // Makes a new array and leaves the form's own unchanged. With `a` and `b` chosen, pressing `a`
  // leaves `b`, and pressing it again gives `b`, `a`: the order is that of the presses, not of the
  // pills.
  const toggle = (reason: string) =>
    setValue(chosen.includes(reason) ? chosen.filter((one) => one !== reason) : [...chosen, reason]);
  // The value is both the React key and what the form stores, so it has to be unique among the
  // tags.
  const pills = pillsData.map(({ title, value: reason }) => {
    const isSelected = chosen.includes(reason);
    return (
      <Button
        key={reason}
        title={title}
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        onPress={() => toggle(reason)}
        style={[styles.pill, isSelected && styles.selected]}
        textStyle={[styles.text, isSelected && styles.selectedText, pillStyle]}
      />
    );
  });
  return (
    <View style={style}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      {scrollView ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {pills}
        </ScrollView>
      ) : (
        <View style={[styles.row, styles.lines]}>{pills}</View>
      )}
    </View>
  );
}

/**
 * A pill has its border even when not chosen, in the colour of its background, so choosing it
 * changes no size.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 10, fontSize: 14, fontWeight: "600" },
  row: { flexDirection: "row", gap: 8 },
  lines: { flexWrap: "wrap" },
  pill: {
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: "$zarnGrey4",
    backgroundColor: "$zarnGrey4",
  },
  selected: { borderColor: "$accentColor" },
  text: { fontSize: 13 },
  selectedText: { color: "$accentColor" },
});
