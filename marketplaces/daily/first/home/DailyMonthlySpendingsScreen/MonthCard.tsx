/*
 * Draws a month as a header with its total and, in a collapsible part below, one row for each
 * order. The card keeps no state: isOpen comes from the parent, sets the arrow and the collapsed
 * part together, and changes only if the parent answers onHeaderPress. Pressing an order's button
 * passes its number up, so the card knows nothing of navigation.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Collapsible } from "../../../../../src/kit/Collapsible";
import { Image } from "../../../../../src/kit/Image";
import { Price } from "../../../../../src/kit/Price";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import type { MonthStatement } from "../../DailySpendings";

interface Props {
  statement: MonthStatement;
  isOpen: boolean;
  onHeaderPress: () => void;
  onOrderPress: (orderNumber: string) => void;
}

/** What a month's groceries came to. It opens to the single orders. */
export function MonthCard({ statement, isOpen, onHeaderPress, onOrderPress }: Props) {
  // A month without a count reads as 0 orders. Month and year are joined after dropping what is
  // missing, so a statement without a year shows the month alone, with no trailing space.
  const { month, year, spending, numOrders = 0, orders } = statement;
  // Both are functions that give an image source; the header picks one by isOpen and then calls
  // it, with the upward arrow for an open month.
  const { dailyCircledArrowUp, dailyCircledArrowDown } = ThemeManager.icons;
  return (
    <View style={styles.card}>
      <Touchable
        accessibilityLabel={undefined}
        aria-expanded={isOpen}
        onPress={onHeaderPress}
        style={styles.row}
      >
        <Image source={(isOpen ? dailyCircledArrowUp : dailyCircledArrowDown)()} style={styles.arrow} />
        <View style={styles.texts}>
          <Text allowFontScaling style={styles.month}>
            {[month, year].filter(Boolean).join(" ")}
          </Text>
          <Text allowFontScaling style={styles.count}>
            {I18n.t("daily_monthly_spendings_order_count", { count: numOrders, numOrders })}
          </Text>
        </View>
        <Price price={spending} style={styles.month} />
      </Touchable>
      <Collapsible isCollapsed={!isOpen}>
        {present(orders).map(({ orderNr = "", displayDate, spending: sum }) => (
          <View key={orderNr} style={[styles.row, styles.order]}>
            <Text allowFontScaling style={styles.date}>
              {displayDate}
            </Text>
            <Button
              title={I18n.t("daily_monthly_spendings_order_info", { orderId: orderNr })}
              accessibilityRole="link"
              onPress={() => onOrderPress(orderNr)}
              style={styles.texts}
              textStyle={styles.link}
            />
            <Price price={sum} style={styles.sum} />
          </View>
        ))}
      </Collapsible>
    </View>
  );
}

/**
 * An order's row takes both row and order, and the later one wins where they overlap, so its
 * minimum height is 48 and not 60. In both kinds of row texts takes up the free width, which
 * pushes the price to the end.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: "$borderColor", borderRadius: 10, backgroundColor: "$whiteColor" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 60, paddingHorizontal: 12 },
  arrow: { width: 22, height: 22 },
  texts: { flex: 1, alignItems: "flex-start" },
  month: { fontSize: 15, lineHeight: 21, fontWeight: "bold" },
  count: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
  order: { minHeight: 48, borderTopWidth: 1, borderColor: "$borderColor" },
  date: { minWidth: 48, fontSize: 13 },
  link: { fontSize: 13, color: "$accentColor", textDecorationLine: "underline" },
  sum: { fontSize: 13 },
});
