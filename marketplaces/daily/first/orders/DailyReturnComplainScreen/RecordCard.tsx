import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { Documents, type OrderDocument } from "../../../../../src/orders/Documents";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { present } from "../../../../../src/utils/present";
import { DailyOrderStatusPill } from "../../../DailyOrderStatusPill";
import type { FiledItem, SkuEnricher } from "../DailyOrderData";
import { ProductLine } from "../ProductLine";
import { stepStyles } from "../stepStyles";

interface Props {
  title: string;
  text: string;
  documents?: readonly OrderDocument[] | null;
  items?: readonly (FiledItem | null)[] | null;
  skuEnricher?: SkuEnricher | null;
  navigator: ScreenNavigator;
}

/** A complaint or a return, and how it stands with each of its items. */
export const RecordCard = ({ title, text, documents, items, skuEnricher, navigator }: Props) => (
  <View style={stepStyles.card}>
    <View>
      <Text allowFontScaling selectable accessibilityRole="header" style={stepStyles.bold}>
        {title}
      </Text>
      <Text allowFontScaling style={stepStyles.text}>
        {text}
      </Text>
    </View>
    <Documents
      documents={documents}
      navigator={navigator}
      icon={ThemeManager.icons.dailyDocumentIcon}
      textStyle={styles.document}
    />
    {present(items).map((item) => {
      const { itemNr, sku, unitPrice } = item;
      const { imageKey, title: name } = skuEnricher?.[sku] ?? {};
      return (
        <View key={itemNr} style={styles.item}>
          <ProductLine
            product={{ imageKey, title: name }}
            price={unitPrice}
            link={{ navigator, sku }}
            head={
              <View style={styles.head}>
                <Text allowFontScaling style={styles.number}>
                  {I18n.t("daily_item_no", { itemNr: leftToRight(itemNr) })}
                </Text>
                <Status item={item} />
              </View>
            }
          >
            <Text allowFontScaling style={styles.reason}>
              {item.reason ?? item.complainReason}
            </Text>
          </ProductLine>
        </View>
      );
    })}
  </View>
);

function Status({ item }: { item: FiledItem }) {
  const code = item.complainStatus || item.status;
  const text = item.complainStatusDisplay || item.statusDisplay;
  return code ? <DailyOrderStatusPill value={text} statusCode={code} fontSize={10} /> : null;
}

const styles = StyleSheet.create({
  document: { color: "$greenColor" },
  item: { flexDirection: "row", paddingTop: 12, borderTopWidth: 1, borderTopColor: "$borderColor" },
  head: { alignSelf: "stretch", flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  number: { flexGrow: 1, fontSize: 12, color: "$steelColor" },
  reason: { fontSize: 13, fontWeight: "600" },
});
