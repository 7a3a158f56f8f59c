/*
 * Lists the facts of an order in rows: the time of ordering, the slot while the order is
 * scheduled, the address unless the customer collects the food, and the payment. Under them come
 * the chosen delivery options and the customer's notes, each left out when there are none. The
 * address row gets only a code and a version and fetches the rest itself.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodPaymentMethodPreview } from "../../checkout/FoodPaymentMethodPreview";
import { FoodMyOrderListStatuses } from "../../FoodConstants";
import { FoodDateUtil } from "../../FoodDateUtil";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { Block } from "./Block";
import { FoodMyOrderAddress } from "./FoodMyOrderAddress";
import { InformationRow } from "./InformationRow";

/** The day, and under it the time of a slot. */
function slotText({ scheduleAt, schedulingSlotSize }: FoodOrderDetailsData): string {
  // Both are needed, as the size gives the end of the range; the empty text makes the caller leave
  // the row out.
  if (!scheduleAt || !schedulingSlotSize) return "";
  // A time such as 2026-05-04T19:00:00 is cut into the day and 19:00:00; with a size of 30 the
  // range reads "07:00 - 07:30 PM".
  const [day = "", time = ""] = FoodDateUtil.toStringNoZone(scheduleAt).split("T");
  const { timeRange } = FoodDateUtil.formatTimeRange(day, time, schedulingSlotSize);
  // The line break keeps both lines in one text: "04 May 2026" above the range.
  return `${FoodDateUtil.format(scheduleAt, "DD MMM YYYY")}\n${timeRange}`;
}

/** When, where to and how it was paid, and what the customer asked for. */
export function InformationBlock({ order }: { order: FoodOrderDetailsData }) {
  const { createdAt, orderStatusCode, deliveryType, addressCode, addressVersion, notes } = order;
  // The calendar is a component and needs a capital to be used as a JSX tag; the other two are
  // functions that return an image source.
  const { orderDetailClock, orderDetailPayment, foodCalendarGrayOutline: Calendar } = ThemeManager.icons;
  // An order that has moved on may still carry its slot, so the status decides and not the
  // presence of the fields.
  const slot = orderStatusCode === FoodMyOrderListStatuses.SCHEDULED ? slotText(order) : "";
  // Options come with and without a choice: of Ring without one and Door with `choice: true`, Door
  // alone is shown.
  const wishes = (order.deliveryPreferenceInfo ?? []).filter(({ choice }) => choice);
  return (
    <Block>
      <InformationRow
        renderIcon={() => <Image source={orderDetailClock()} style={styles.icon} />}
        title={I18n.t("ordered_on")}
      >
        <Text style={styles.value}>
          {I18n.t("food_date_at_time", {
            date: FoodDateUtil.format(createdAt, "DD MMM YYYY"),
            time: FoodDateUtil.formatTime(createdAt),
          })}
        </Text>
      </InformationRow>
      {slot ? (
        <InformationRow
          renderIcon={() => <Calendar width={20} height={20} />}
          title={I18n.t("food_scheduled_for")}
        >
          <Text style={[styles.value, styles.slot]}>{slot}</Text>
        </InformationRow>
      ) : null}
      {deliveryType === "self_pickup" ? null : (
        <FoodMyOrderAddress addressCode={addressCode} addressVersion={addressVersion} />
      )}
      <InformationRow
        renderIcon={() => <Image source={orderDetailPayment()} style={styles.icon} />}
        title={I18n.t("payment")}
      >
        <FoodPaymentMethodPreview {...order} />
      </InformationRow>
      {wishes.length > 0 ? (
        <Paragraph title={I18n.t("food_delivery_options")}>
          {joinWords(wishes.map(({ name }) => name))}
        </Paragraph>
      ) : null}
      {notes ? <Paragraph title={I18n.t("food_instruction")}>{notes}</Paragraph> : null}
    </Block>
  );
}

const Paragraph = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.paragraph}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  slot: { textAlign: "right" },
  paragraph: { gap: 4 },
  title: { fontSize: 14, fontWeight: "bold", color: "$foodChineseBlack" },
  text: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
});
