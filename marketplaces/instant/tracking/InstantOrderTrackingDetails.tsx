/*
 * Draws the row on the tracking page that sums up an order: a badge with the number of products,
 * the order's number, and a line of news or an invitation to open the details. A tap opens the
 * item summary as an overlay with the sections and costs already in `data`, so no further request
 * is made here. The row is left out when there is no count or no section to show.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { toSentenceCase } from "../../../src/utils/toSentenceCase";
import { InstantPlaceOrderStatus } from "../instantConstants";
import type { InstantOrderTrackingData } from "./InstantOrderTrackingData";

interface Props {
  data: InstantOrderTrackingData;
  navigator: ScreenNavigator;
  orderNr: string;
}

/** How much there is in the order, and the way to all of it. */
export function InstantOrderTrackingDetails({ data, navigator, orderNr }: Props) {
  // The defaults let the lengths below be read when the answer leaves these lists out.
  const { itemCountDesc, itemSections = [], orderSummary, status, canceledItems = [] } = data;
  if (!itemCountDesc || itemSections.length === 0) return null;
  // `String` is needed although the type says string: the count can arrive as a bare number, and 3
  // has no `split`. "3 items" becomes "3" and "items", while 3 becomes "3" alone and the word is
  // left out. Further words are dropped, so "3 fresh items" shows "3" and "fresh".
  const words = String(itemCountDesc).split(" ");
  // Arabic has the number last.
  const [number, word = ""] = I18n.isRTL() && words.length > 1 ? words.toReversed() : words;
  // A cancelled order comes before single cancelled products, so the count isn't shown beside it.
  // With two entries in `canceledItems` and another status, the text is made with a count of 2.
  // `undefined` means no news: the line then invites to open the details and keeps its plain
  // colour.
  const news =
    status === InstantPlaceOrderStatus.CANCELLED
      ? I18n.t("instant_order_cancelled")
      : canceledItems.length > 0
        ? I18n.t("instant_cancelled_items", { count: canceledItems.length })
        : undefined;
  // `orderSummary` may be undefined here, which the overlay's props allow.
  const open = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantOrderItemSummaryScreen",
      passProps: { itemSections, orderSummary },
    });
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={styles.row}>
      <View style={styles.badge}>
        <Text style={styles.number}>{number}</Text>
        {word ? <Text style={styles.word}>{toSentenceCase(word)}</Text> : null}
      </View>
      <View style={styles.texts}>
        <Text style={styles.order}>{`${I18n.t("instant_order")}: ${orderNr}`}</Text>
        <Text style={[styles.text, news ? styles.news : null]}>
          {news ?? I18n.t("instant_open_order_details")}
        </Text>
      </View>
      <Image source={ThemeManager.icons.instantArrowGrayLarge()} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 8,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  badge: {
    minWidth: 50,
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: "$instantFadedBlueColor",
  },
  number: { fontSize: 18, fontWeight: "bold", color: "$instantPrimaryColor" },
  word: { fontSize: 11, color: "$instantCTAColor" },
  texts: { flex: 1, gap: 2 },
  order: { fontSize: 15, fontWeight: "bold", color: "$instantCTAColor" },
  text: { fontSize: 14, color: "$instantGrayColor" },
  news: { color: "$instantPrimaryColor" },
  arrow: { width: 18, height: 18 },
});
