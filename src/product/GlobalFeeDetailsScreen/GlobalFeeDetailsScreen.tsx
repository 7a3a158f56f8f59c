/*
 * Lists the parts of an import fee in a sheet, one row for each, with the product's flags above
 * and a disclaimer below. The rows come ready to show: labels and values are displayed as they
 * are, and nothing is added up here.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { FeeRow } from "../ProductDetailData";

export interface GlobalFeeDetailsScreenProps extends ScreenProps {
  /**
   * May be missing; the sheet then shows the flags and the disclaimer without rows.
   */
  priceSummary?: readonly FeeRow[];
  disclaimer?: string;
  /** Of the product. */
  flags?: readonly string[];
}

/** How the import fee of goods from abroad adds up. */
export function GlobalFeeDetailsScreen(props: GlobalFeeDetailsScreenProps) {
  const { navigator, priceSummary, disclaimer, flags } = props;
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={I18n.t("import_fees")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <ScrollView contentContainerStyle={styles.content}>
          <ProductFlag flags={flags} isBig />
          {present(priceSummary).map((row, index) => (
            <Fee key={index} {...row} />
          ))}
          {disclaimer ? <Text allowFontScaling>{disclaimer}</Text> : null}
        </ScrollView>
      )}
    </Overlay>
  );
}

/**
 * The label takes the free width and pushes the value to the end. When a long label wraps, the
 * value lines up with its last line.
 */
function Fee({ label, value, is_total: isTotal }: FeeRow) {
  // The total's style replaces the normal one and is not laid over it, so it needs a font size of
  // its own.
  const text = isTotal ? styles.total : styles.text;
  return (
    <View style={[styles.row, isTotal && styles.totalRow]}>
      <Text allowFontScaling style={[text, styles.label]}>
        {label}
      </Text>
      <Text allowFontScaling style={text}>
        {value}
      </Text>
    </View>
  );
}

/**
 * A bottom inset of 0 falls back to 20, while one of 34 is used as it is. The inset is read
 * through a function, but the text style of total is read while the module loads, so ThemeManager
 * has to be usable by then.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 20 },
  content: { padding: "$edgeSpacing", gap: 12 },
  row: { flexDirection: "row", alignItems: "flex-end", gap: 12 },
  totalRow: { paddingTop: 15, borderTopWidth: 1, borderColor: "$borderColor" },
  label: { flex: 1 },
  text: { fontSize: 14 },
  total: { ...ThemeManager.styles.semiboldTextStyle(), fontSize: 16 },
});
