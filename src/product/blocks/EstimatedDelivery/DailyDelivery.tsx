/*
 * Draws the grocery delivery block in one of two forms. Members see their free delivery on a
 * gradient; others see the next delivery in a box, then what membership would save and a button
 * that opens its page. Both forms share NextDelivery for the deadline and the slot, and take the
 * free-delivery amount from the cart's state and the currency from the settings. Children follow
 * below either form.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { DailyDeliverySlot } from "../../../../marketplaces/daily/DailyDeliverySlot";
import { platform } from "../../../../platform";
import config from "../../../api/altConfig";
import { getFormattedPrice } from "../../../i18n/getFormattedPrice";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { EventEmitter } from "../../../links/EventEmitter";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { hostOf } from "../../../utils/hostOf";
import type { TimeLeft } from "../../../utils/Timer";
import type { OfferData } from "../../ProductDetailData";
import { hoursAndMinutes } from "../DeliveryText/deadline";

/** Opens the page about the membership in the main shop. */
const showMembership = () =>
  EventEmitter.handleDeepLink({
    link: `zarn://${hostOf(config.productionBaseUrl)}/loyalty-learn-more`,
    payload: "inAppDeepLink",
  });

interface Props {
  /**
   * Supplies the slot's name, its date and the estimate, which NextDelivery passes on to the slot
   * view.
   */
  offer: OfferData;
  /**
   * Comes ready-made from the caller; this block turns it into words but doesn't count it down.
   */
  timeLeft: TimeLeft;
  /**
   * Left out, it means a non-member, who gets the box with the button to join.
   */
  isVip?: boolean;
  children?: ReactNode;
}

/** The next delivery of groceries, and what members save. */
export function DailyDelivery({ offer, timeLeft, isVip, children }: Props) {
  // Until the cart has a cutoff, 0 stands in, so the texts below always have a number to work
  // with.
  const cutoff = useAppSelector(({ cart }) => cart.dailyVipShippingCutoff ?? 0);
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // The same amount twice, as a bare number and as a formatted price. Both messages get the same
  // values, so members and others are told the same limit.
  const values = { count: cutoff, formattedPrice: getFormattedPrice(cutoff, currency, 0) };
  const { icons, colors } = ThemeManager;
  const { Gradient } = platform.views;
  // Only the first message and the frame depend on membership. A change to the deadline or the
  // slot belongs in NextDelivery, where it reaches both forms; a change to the button concerns
  // non-members alone.
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{I18n.t("daily_delivery_options")}</Text>
      {isVip ? (
        <Gradient colors={[colors.lightGreenColor(), colors.lightOrangeColor()]} style={styles.option}>
          <Image source={icons.vipCashback()} style={styles.icon} />
          <View style={styles.texts}>
            <HtmlView value={I18n.t("daily_eligible_free_vip_delivery", values)} stylesheet={small} />
            <NextDelivery offer={offer} timeLeft={timeLeft} />
          </View>
        </Gradient>
      ) : (
        <View style={[styles.box, styles.texts]}>
          <View style={styles.option}>
            <View style={styles.badge}>
              <Image source={icons.dailyDeliveryTruck()} style={styles.icon} />
            </View>
            <View style={styles.texts}>
              <NextDelivery offer={offer} timeLeft={timeLeft} />
            </View>
          </View>
          <View style={styles.divider} />
          <HtmlView value={I18n.t("daily_want_item_delivered_free", values)} stylesheet={small} />
          <Button
            title={I18n.t("daily_get_zarn_vip")}
            onPress={showMembership}
            renderBefore={() => <Image source={icons.vipCashback()} style={styles.icon} />}
            style={styles.join}
            textStyle={styles.joinText}
          />
        </View>
      )}
      {children}
    </View>
  );
}

/** By when to order for the next delivery, and when that is. */
function NextDelivery({ offer, timeLeft }: Pick<Props, "offer" | "timeLeft">) {
  // The middle part is empty when neither hours nor minutes are left, and the filter then drops it
  // so that no double space remains. With 5 hours 20 minutes three parts are joined, with nothing
  // left only two. The slot that follows completes the sentence, so the order of the parts
  // matters; it is shown for reading only.
  const words = [I18n.t("daily_order_next"), hoursAndMinutes(timeLeft), I18n.t("daily_delivery_text_get_it")];
  return (
    <View style={styles.next}>
      <Text style={styles.nextText}>{words.filter(Boolean).join(" ")}</Text>
      <DailyDeliverySlot
        isEditable={false}
        deliverySlot={{
          deliveryTimeSlotName: offer.estimated_delivery_time_slot,
          deliveryDate: offer.estimated_delivery_date,
          deliveryDateParam: offer.estimated_delivery,
        }}
      />
    </View>
  );
}

/**
 * Defined below the components that use it, which works because they read it only when they
 * render, after the module has loaded.
 */
const small = StyleSheet.create({ p: { fontSize: 12 } });

/**
 * The deadline and the slot may wrap, with a smaller gap between lines than between columns, so a
 * long translation moves the slot down.
 */
const styles = StyleSheet.create({
  block: { padding: "$edgeSpacing", gap: 8 },
  title: { fontSize: 14, fontWeight: "bold" },
  box: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: "$borderColor" },
  option: { flexDirection: "row", alignItems: "center", gap: 8, borderRadius: 8 },
  texts: { flex: 1, gap: 8 },
  badge: { padding: 8, borderRadius: 20, backgroundColor: "$lightGreenColor" },
  icon: { width: 20, height: 20 },
  divider: { height: 1, backgroundColor: "$borderColor" },
  join: { flexDirection: "row", alignSelf: "flex-start", gap: 4 },
  joinText: { textDecorationLine: "underline", color: "$accentColor" },
  next: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 8, rowGap: 4 },
  nextText: { fontSize: 12 },
});
