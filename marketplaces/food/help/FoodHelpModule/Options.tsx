/*
 * Shows a module's items as radio rows, of which the one equal to the module's value is selected.
 * No choice is kept here: a press reports the item's value, and the row changes once new data
 * comes down.
 */
import { View } from "react-native";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import type { AnswerProps } from "./FoodHelpModuleProps";
import { styles } from "./styles";

/** One of several. */
export function Options({ data, onChange }: AnswerProps) {
  return (
    <View accessibilityRole="radiogroup" style={styles.answer}>
      {data.title ? <Text style={styles.title}>{data.title}</Text> : null}
      {(data.items ?? []).map(({ value, text }) => (
        <RadioRow
          key={value}
          title={text}
          titleStyle={styles.text}
          isSelected={data.value === value}
          onPress={() => onChange(value)}
        />
      ))}
    </View>
  );
}
