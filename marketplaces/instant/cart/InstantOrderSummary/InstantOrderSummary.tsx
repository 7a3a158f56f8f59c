import { type StyleProp, View, type ViewStyle } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantCartData, InstantSummaryRow } from "../InstantCartData";

interface Props {
  orderSummary: readonly InstantSummaryRow[] | undefined;
  banners?: InstantCartData["summaryBanners"];
  style?: StyleProp<ViewStyle>;
}

/** What a cart or an order comes to, as the server adds it up, and what there is to say about it. */
export const InstantOrderSummary = ({ orderSummary, banners, style }: Props) => (
  <View style={[styles.summary, style]}>
    {present(orderSummary).map(({ title, value, isTotal }, index) => {
      const text = [styles.text, isTotal && styles.total];
      return (
        <View key={`${title} ${index}`} style={[styles.row, isTotal && styles.last]}>
          <Text allowFontScaling style={[text, styles.title]}>
            {title}
          </Text>
          <HtmlView value={value} stylesheet={{ p: text }} />
        </View>
      );
    })}
    {present(banners).map(({ text, icon, bgColor, textColor }) => (
      <View key={text} style={[styles.banner, { backgroundColor: bgColor }]}>
        {icon ? <StaticImage url={icon} width={20} /> : null}
        <Text allowFontScaling style={[styles.bannerText, { color: textColor }]}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  summary: { gap: 10 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  last: { paddingTop: 10, borderTopWidth: 1, borderTopColor: "$instantProductBoxBorderGray" },
  title: { flexShrink: 1 },
  text: { fontSize: 14, color: "$instantGrayColor" },
  total: { fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  banner: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10, borderRadius: 8 },
  bannerText: { flex: 1, fontSize: 13, fontWeight: "bold" },
});
