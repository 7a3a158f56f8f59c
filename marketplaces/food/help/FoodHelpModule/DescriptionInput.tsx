/*
 * Draws a text question whose words live in the module's data: the field shows them, and a change
 * goes up through onChange.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { sheetStyles } from "../../menu/sheetStyles";
import { textOf } from "../helpForm";
import type { AnswerProps } from "./FoodHelpModuleProps";
import { styles } from "./styles";

/**
 * Having no state of its own, the field can be removed and drawn again without losing words that
 * the data still holds.
 */
export const DescriptionInput = ({ data, onChange }: AnswerProps) => (
  <View style={styles.answer}>
    <Text style={styles.title}>{data.title}</Text>
    <TextInput
      value={textOf(data)}
      onChangeText={onChange}
      accessibilityLabel={data.title ?? data.placeholder}
      placeholder={data.placeholder}
      maxLength={data.maxLength}
      autoCorrect
      multiline
      style={[sheetStyles.input, styles.input]}
    />
  </View>
);
