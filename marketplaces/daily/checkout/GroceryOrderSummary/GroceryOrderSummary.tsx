/*
 * Draws the sums of an order as rows of title and value, grouped in sections in the order given.
 * Both texts go through HtmlView, since they may hold markup, and share one paragraph style.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { GroceryOrderSummarySection } from "../../GroceryCartData";

interface Props {
  orderSummary?: readonly GroceryOrderSummarySection[] | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** What the groceries come to, as the server adds it up. */
export function GroceryOrderSummary({ orderSummary, style, textStyle }: Props) {
  const sections = present(orderSummary);
  // Without sections not even the outer view is drawn, as its padding would leave a gap.
  if (sections.length === 0) return null;
  // textStyle comes last, so a caller can override the size and colour set here.
  const stylesheet = { p: [styles.text, textStyle] };
  // A line is drawn between sections but not after the last: of three, those at index 0 and 1 get
  // one. The row number is part of the key because two entries may have the same title.
  return (
    <View style={[styles.summary, style]}>
      {sections.map(({ entries }, index) => (
        <View key={index} style={[styles.section, index < sections.length - 1 && styles.divided]}>
          {present(entries).map(({ title, value }, row) => (
            <View key={`${title}-${row}`} style={styles.row}>
              <HtmlView value={title} stylesheet={stylesheet} style={styles.title} />
              <HtmlView value={value} stylesheet={stylesheet} />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12, paddingTop: 8 },
  section: { gap: 10 },
  divided: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexShrink: 1 },
  text: { fontSize: 15, color: "$dailyGrayTunaColor" },
});
