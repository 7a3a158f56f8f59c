/*
 * Lays out trade-in values as a row of cards that scrolls sideways, with a price, an optional
 * label and the conditions that go with it on each. The list goes through present before the
 * scroll view gets it, so the component can be called with no grades or with null. The cards have
 * no state, and their colours come with the data.
 */
import { View } from "react-native";
import { HorizontalScrollView } from "../../kit/HorizontalScrollView";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { present } from "../../utils/present";
import type { TradeInGrade } from "../TradeInData";
import { styles } from "./styles";

/**
 * Only the first card has a start margin; the gap between two cards is the end margin of the
 * earlier one.
 */
const renderTradeInValue = ({ item, index }: { item: TradeInGrade; index: number }) => {
  // A grade may come without coloring: the empty object keeps this line from throwing, and both
  // colours are then undefined.
  const { color, background_color: backgroundColor } = item.coloring ?? {};
  return (
    <View style={[styles.card, index === 0 && styles.first, { borderColor: color, backgroundColor }]}>
      <Price price={item.price} precision={0} style={styles.price} currencyStyle={styles.currency} />
      {item.label ? (
        <View style={[styles.pill, { borderColor: color, backgroundColor: color }]}>
          <Text allowFontScaling style={styles.label}>
            {item.label}
          </Text>
        </View>
      ) : null}
      {present(item.conditions).map(({ label }) => (
        <View key={label} style={styles.condition}>
          <Text style={styles.check}>✓</Text>
          <Text allowFontScaling style={styles.text}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
};

/** What a device is worth, in each condition that it may be in. */
export const TradeInGrades = ({ grades }: { grades?: readonly TradeInGrade[] | null }) => (
  <HorizontalScrollView
    data={present(grades)}
    keyExtractor={(_item, index) => String(index)}
    renderItem={renderTradeInValue}
    showsHorizontalScrollIndicator={false}
  />
);
