/*
 * Draws one bank's plans as a table of months, interest and processing fee. Heading and plans go
 * through the same Row, so their columns line up. Amounts are formatted by the price function of
 * the parent.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import type { BankEmiPlan } from "../BankEmiPlan";

interface Props {
  /**
   * An empty list leaves the heading alone on screen.
   */
  plans: readonly BankEmiPlan[];
  /**
   * Used for the flat fee when the percentage is missing or not above 0: a percentage of 3 shows
   * "3%", while 0 with a flat fee of 50 shows price(50). It may be called with undefined and has
   * to cope.
   */
  price: (amount?: number) => string;
}

/**
 * The cell at index 2 gets the wide, right-aligned style, so Row expects three cells with the fee
 * last.
 */
const Row = ({ cells, isHeading }: { cells: readonly React.ReactNode[]; isHeading?: boolean }) => (
  <View style={[styles.row, isHeading && styles.heading]}>
    {cells.map((cell, index) => (
      <Text
        key={index}
        allowFontScaling
        style={[styles.cell, index === 2 && styles.lastCell, isHeading && styles.headingText]}
      >
        {cell}
      </Text>
    ))}
  </View>
);

/** A bank's plans, with what each costs. */
export const PlanTable = ({ plans, price }: Props) => (
  <View style={styles.table}>
    <Row isHeading cells={[I18n.t("emi_months"), I18n.t("emi_interest"), I18n.t("emi_processing")]} />
    {plans.map(({ tenure, interestPercentage = 0, bankProcessingFeePercentage = 0, ...plan }, index) => (
      <Row
        key={index}
        cells={[
          tenure,
          `${interestPercentage}%`,
          bankProcessingFeePercentage > 0
            ? `${bankProcessingFeePercentage}%`
            : price(plan.bankProcessingFeeFlat),
        ]}
      />
    ))}
  </View>
);

/**
 * Columns share the width 1 to 1 to 2. Of 324 points the two gaps take 24, which leaves 75, 75 and
 * 150.
 */
const styles = StyleSheet.create({
  table: { marginTop: 16, marginHorizontal: "$edgeSpacing" },
  row: {
    flexDirection: "row",
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: "$zarnGrey4",
  },
  heading: { paddingVertical: 8 },
  cell: { flex: 1, fontSize: 14 },
  lastCell: { flex: 2, textAlign: "right" },
  headingText: { fontSize: 12, color: "$steelColor" },
});
