/*
 * Turns a record of names and values into a dotted list, one line per entry, and leaves an empty
 * box without a style when the record is missing or has no entries.
 */
import { View } from "react-native";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";

export interface ItemSpecificationsProps {
  /** Values by their names, in their order. */
  specifications?: Readonly<Record<string, string>>;
}

/** Facts in a list, each with its name. */
export function ItemSpecifications({ specifications = {} }: ItemSpecificationsProps) {
  // Names made only of digits come first, in rising order, and the others follow as they were
  // inserted, so a name such as "10" would jump ahead of the rest.
  const facts = Object.entries(specifications);
  // With no facts the style is false, which adds nothing, so the margin of 12 doesn't leave a gap.
  return (
    <View style={facts.length > 0 && styles.list}>
      {facts.map(([name, value], index) => (
        <View key={index} style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.text}>
            {name}: <Text style={[styles.text, styles.value]}>{value}</Text>
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 12, gap: 2 },
  line: { flexDirection: "row", alignItems: "flex-start", gap: 7 },
  dot: { width: 4, height: 4, marginTop: 6, borderRadius: 2, backgroundColor: "$grayColor" },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: "$charcoalGreyColor", opacity: 0.8 },
  value: { fontWeight: "bold", opacity: 1 },
});
