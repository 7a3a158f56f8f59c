/*
 * Shows a label with a picker for the year of the orders, and reports a pick as its position in
 * the list.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Picker } from "../../kit/Picker";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import type { FilterChoice } from "../OrderData";

interface Props {
  navigator: ScreenNavigator;
  years: readonly FilterChoice[];
  /**
   * A position in years, not a calendar year.
   */
  year: number;
  onChange: (change: { year: number }) => void;
}

/**
 * The picker handles names only, so the position leads back to the entry. Without any years the
 * label stands alone in the row.
 */
export const YearFilter = ({ navigator, years, year, onChange }: Props) => (
  <View style={styles.row}>
    <Text>{I18n.t("see_orders_from")}</Text>
    {years.length > 0 ? (
      <Picker
        accessibilityLabel={I18n.t("orders_period")}
        navigator={navigator}
        data={years.map(({ name }) => name)}
        selectedValue={years[year]?.name}
        onChange={(_, index) => onChange({ year: index })}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
  },
});
