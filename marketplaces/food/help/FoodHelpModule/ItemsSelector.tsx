/*
 * Shows a row with a counter for each item of a module and reports what is picked. It keeps no
 * state: the counts are read from the module's value, and a change goes up through onChange and
 * comes back as new data.
 */
import { View } from "react-native";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { quantitiesOf } from "../helpForm";
import type { AnswerProps } from "./FoodHelpModuleProps";
import { styles } from "./styles";

/** How many of which. */
export function ItemsSelector({ data, onChange }: AnswerProps) {
  // Every change hands on the whole record, not one count: with {tea: 1}, setting rice to 2
  // reports {tea: 1, rice: 2}.
  const quantities = quantitiesOf(data);
  return (
    <View style={styles.answer}>
      {(data.items ?? []).map(({ value, text, description, min = 0, max }) => (
        <View key={value} style={styles.item}>
          <View style={styles.itemTexts}>
            <Text style={styles.text}>{text}</Text>
            {description ? <Text style={styles.description}>{description}</Text> : null}
          </View>
          <About value={text}>
            <QuantitySelectorTicker
              quantity={quantities[value] ?? 0}
              quantityMin={min}
              quantityMax={max}
              size={24}
              quantityTextStyle={styles.quantity}
              onSelectQuantity={(quantity) => onChange({ ...quantities, [value]: quantity })}
            />
          </About>
        </View>
      ))}
    </View>
  );
}
