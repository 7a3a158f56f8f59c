/*
 * Shows an order's refunds in a sheet. fetchRefundInfo gets and checks the record, useAPI holds
 * its state and message, and the screen passes these on to the overlay and the feedback view,
 * which offers a retry after a failure. Once there is data, RefundInfo draws the summary box and,
 * below it, one block of lines per refund.
 */
import { ScrollView, View } from "react-native";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isRecord } from "../../../../src/utils/isRecord";
import { present } from "../../../../src/utils/present";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { InstantOrderService } from "../../orders/InstantOrderService";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantRefundInfoData } from "../InstantRefundInfoData";
import { InstantRefundInfoLineEntry } from "./InstantRefundInfoLineEntry";

export interface InstantRefundInfoScreenProps extends ScreenProps {
  orderNr: string;
}

/**
 * Throws when the reply isn't a record, such as a web page that arrives as text, so that it ends
 * in the same error state as a failed request and can be asked for again.
 */
async function fetchRefundInfo(asked: { orderNr: string }): Promise<{ data: InstantRefundInfoData }> {
  const { data } = await InstantOrderService.getOrderRefundInfo(asked);
  if (!isRecord(data)) throw new Error("No record");
  // The types allow for absent fields but not for null, so nulls go before the data reaches the
  // view.
  return { data: withoutNulls(data) };
}

/** What comes back of an order's money, and where it is. */
export function InstantRefundInfoScreen({ navigator, orderNr }: InstantRefundInfoScreenProps) {
  const [data, state, message, , reload] = useAPI(fetchRefundInfo, { orderNr });
  // Any state but ERROR reaches the feedback view as SUCCESS. Loading is left to the overlay's
  // isLoading, and an empty view 200 high keeps the place until there is data.
  const hasFailed = state === ScreenState.ERROR;
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={I18n.t("instant_refund_log_title")}
      isLoading={state === ScreenState.LOADING}
    >
      {() => (
        <FeedbackView
          state={hasFailed ? ScreenState.ERROR : ScreenState.SUCCESS}
          offsetHeader="none"
          errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void reload() }}
          style={hasFailed ? styles.failure : styles.sheet}
        >
          {() => (data ? <RefundInfo {...data} /> : <View style={styles.waiting} />)}
        </FeedbackView>
      )}
    </Overlay>
  );
}

/**
 * A missing prepaidSummary counts as an empty object, which gives no rows and no note. The heading
 * comes with the first refund, so an empty refundDetails shows neither heading nor blocks.
 */
function RefundInfo({ prepaidSummary = {}, refundDetails }: InstantRefundInfoData) {
  const { bgColor, items, note } = prepaidSummary;
  // present has to give an array even for an absent list, since both results are counted and
  // mapped below without a check.
  const rows = present(items);
  const refunds = present(refundDetails);
  // The note has a line above it only when rows precede it. The first refund has 12 above it
  // instead of 18, and all but the last are ruled: of three refunds, the first two. Keys include
  // the index because titles may repeat or be absent.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={sheetStyles.content}
    >
      <View style={[styles.box, { backgroundColor: bgColor }]}>
        {rows.map(({ title, value }, index) => (
          <View key={`${title}-${index}`} style={styles.row}>
            {title ? <HtmlView value={title} stylesheet={{ p: styles.text }} /> : null}
            {value ? <HtmlView value={value} stylesheet={{ p: styles.text }} style={styles.value} /> : null}
          </View>
        ))}
        {note ? (
          <View style={rows.length > 0 && styles.under}>
            <HtmlView value={note} stylesheet={{ p: styles.note }} />
          </View>
        ) : null}
      </View>
      {refunds.length > 0 ? (
        <View>
          <Text allowFontScaling accessibilityRole="header" style={sheetStyles.heading}>
            {I18n.t("instant_refund_log_title")}
          </Text>
          {refunds.map((lines, index) => (
            <View
              key={index}
              style={[styles.refund, index === 0 && styles.first, index < refunds.length - 1 && styles.ruled]}
            >
              {present(lines).map((line, place) => (
                <InstantRefundInfoLineEntry key={`${line.title}-${place}`} {...line} />
              ))}
            </View>
          ))}
        </View>
      ) : null}
    </ScrollView>
  );
}

/**
 * Sheet and failure both stop at 0.8 of the screen's height, which is 640 on a screen 800 high.
 * The sheet takes the height of its content and may shrink, so that long lists scroll inside it,
 * while the failure asks for a fixed 500.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 0, flexShrink: 1, flexBasis: "auto", maxHeight: "$screenHeight * 0.8" },
  failure: { flexGrow: 0, flexBasis: "auto", height: 500, maxHeight: "$screenHeight * 0.8" },
  waiting: { height: 200 },
  box: { gap: 10, padding: 14, borderRadius: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  value: { flexShrink: 1 },
  text: { fontSize: 16, color: "#252834" },
  under: { paddingTop: 10, borderTopWidth: 1, borderTopColor: "#25283420" },
  note: { fontSize: 14, lineHeight: 20, color: "#252834" },
  refund: { gap: 12, paddingVertical: 18 },
  first: { paddingTop: 12 },
  ruled: { borderBottomWidth: 1, borderBottomColor: "$borderColor" },
});
