/*
 * Draws the card of one complaint or return: its heading, its documents and a line with a status
 * for each item. The caller supplies finished texts, which lets the same card serve both kinds.
 * Product names and pictures are looked up in the card by the item's sku.
 */
import { View } from "react-native";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { Documents, type OrderDocument } from "../../../../../src/orders/Documents";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { DailyOrderStatusPill } from "../../../DailyOrderStatusPill";
import type { FiledItem, SkuEnricher } from "../DailyOrderData";
import { FiledItemLine } from "../FiledItemLine";
import { stepStyles } from "../stepStyles";

/**
 * Documents are optional, as complaints are shown without them. The product details are keyed by
 * sku and may lack some of the items.
 */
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
    <View>
      {present(items).map((item) => {
        // A product that isn't known gives an empty object, so name and picture are undefined and
        // the line is still drawn. The title is renamed because the card's own title has that name
        // already.
        const { imageKey, title: name } = skuEnricher?.[item.sku] ?? {};
        return (
          <FiledItemLine
            key={item.itemNr}
            item={item}
            product={{ imageKey, title: name }}
            navigator={navigator}
            status={<Status item={item} />}
          />
        );
      })}
    </View>
  </View>
);

/**
 * Gives the pill for one item, or nothing if it has no status code. A complaint's status comes
 * before the general one.
 */
function Status({ item }: { item: FiledItem }) {
  // An empty string falls through as well as null, which the ?? operator wouldn't do. With an
  // empty complainStatus and a status of "X", the code is "X".
  const code = item.complainStatus || item.status;
  const text = item.complainStatusDisplay || item.statusDisplay;
  return code ? <DailyOrderStatusPill value={text} statusCode={code} fontSize={10} /> : null;
}

const styles = StyleSheet.create({
  document: { color: "$greenColor" },
});
