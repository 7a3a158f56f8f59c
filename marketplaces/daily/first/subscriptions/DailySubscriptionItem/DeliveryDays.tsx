/*
 * Draws the days of a delivery as a row of small marks, taken from the days that
 * DailySubscriptionUtil lists. To a screen reader the row is one image, labelled with the names of
 * the delivery's own days, since the marks alone would not tell which are chosen.
 */
import { View } from "react-native";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { Text } from "../../../../../src/kit/Text";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { DailySubscriptionUtil } from "../DailySubscriptionUtil";

interface Props {
  isMonthly: boolean;
  /** The ids of the delivery's own days. */
  own: readonly number[];
}

/** All days of the week with the delivery's own marked, or only these of a month. */
export function DeliveryDays({ isMonthly, own }: Props) {
  // The flag asks for the days of the week when true and for those of a month when false.
  const days = DailySubscriptionUtil.getDays(!isMonthly);
  // Filtering the full list keeps its order, whatever the order of own, and drops ids it does not
  // know. Monthly days 15 and 1 are thus drawn in the list's order, and weekly days 0 and 2 are
  // outlined among the others.
  const ownDays = days.filter(({ id }) => own.includes(id));
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={joinWords(ownDays.map(({ name }) => name))}
      style={styles.days}
    >
      {(isMonthly ? ownDays : days).map(({ id, shortName }) => (
        <View
          key={id}
          style={[isMonthly ? styles.date : styles.weekday, own.includes(id) && !isMonthly && styles.own]}
        >
          <Text style={[styles.text, own.includes(id) && styles.ownText]}>{shortName}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: "row", flexWrap: "wrap", gap: 4 },
  weekday: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "$lightBlueColor",
  },
  own: { borderWidth: 1, borderColor: "$steelColor", backgroundColor: "$whiteColor" },
  date: { paddingHorizontal: 8, borderWidth: 1, borderColor: "$steelColor", borderRadius: 4 },
  text: { fontSize: 11, lineHeight: 20, color: "$grayColor" },
  ownText: { fontWeight: "bold", color: "$steelColor" },
});
