import { Fragment, type ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { ContainerLoadingPlaceholder } from "../../../src/kit/ContainerLoadingPlaceholder";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

export interface MoneyRow {
  label: string;
  /** Numbers are amounts. */
  value: ReactNode;
  /** A line of its own beneath the value. */
  second?: string;
  color?: string;
  /** Codes and addresses can be copied. */
  isSelectable?: boolean;
}

export interface MoneyRowsProps {
  rows: readonly MoneyRow[];
  /** Thin lines between the rows, as on results. */
  hasLines?: boolean;
  /** The values are on their way. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What there is to know of a transfer, a top-up or a request: a white card of labels and values. */
export const MoneyRows = ({ rows, hasLines, isLoading, style }: MoneyRowsProps) => (
  <View style={[styles.card, hasLines ? styles.withLines : styles.apart, style]}>
    {rows.map((row, index) => (
      <Fragment key={row.label}>
        {hasLines && index > 0 ? <View style={styles.line} /> : null}
        <View style={styles.row}>
          <Text allowFontScaling style={styles.label}>
            {row.label}
          </Text>
          <View style={styles.values}>
            {isLoading ? (
              <ContainerLoadingPlaceholder width={75} height={10} />
            ) : (
              <>
                <Value {...row} />
                {row.second ? <Value {...row} value={row.second} /> : null}
              </>
            )}
          </View>
        </View>
      </Fragment>
    ))}
  </View>
);

function Value({ value, color, isSelectable }: MoneyRow) {
  const style: StyleProp<TextStyle> = [styles.value, color ? { color } : null];
  if (typeof value === "number")
    return <Price allowFontScaling price={value} adjustsFontSizeToFit style={style} />;
  return (
    <Text allowFontScaling selectable={isSelectable} style={style}>
      {value}
    </Text>
  );
}

const styles = MoneyStyleSheet.create({
  card: { padding: "$edgeSpacing", borderRadius: 12, backgroundColor: "$whiteColor" },
  apart: { gap: 24 },
  withLines: { gap: 12 },
  line: { height: 1, backgroundColor: "$borderColor" },
  // Large letters put the value beneath its label.
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 8 },
  label: { flex: 1, minWidth: "80 * $textScale", fontSize: 14, lineHeight: 20, color: "$moneyPlaceholder" },
  values: { flex: 1, minWidth: "120 * $textScale", alignItems: "flex-end" },
  value: {
    fontSize: 14,
    maxWidth: "100%",
    lineHeight: 20,
    fontWeight: "bold",
    textAlign: "right",
    color: "$charcoalGreyColor",
  },
});
