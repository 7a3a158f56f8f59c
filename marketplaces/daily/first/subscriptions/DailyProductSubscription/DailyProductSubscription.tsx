/*
 * Loads what is known of a product's subscription and of its next scheduled delivery, and turns
 * the two answers into at most one offer and up to two delivery cards. `load` fills two separate
 * states; the render reads them together with the product's flags to pick the cards. Loading
 * happens on first appearance, when the screen becomes active again, and when `subscribe` calls
 * back. A product that is both subscribable and schedulable gets the subscription offer, not the
 * one-time one.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { formatDate } from "../../../../../src/i18n/formatDate";
import { I18n } from "../../../../../src/i18n/I18n";
import { joinWords } from "../../../../../src/i18n/joinWords";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { OfferData, ProductData } from "../../../../../src/product/ProductDetailData";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { isRecord } from "../../../../../src/utils/isRecord";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import { withoutNulls } from "../../../../../src/utils/withoutNulls";
import type { DailyNextScheduleData, DailySubscriptionInfo } from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { DailySubscriptionUtil } from "../DailySubscriptionUtil";
import { subscribe } from "../subscribe";
import { NextDelivery } from "./NextDelivery";
import { ScheduleOffer, SubscriptionOffer } from "./Offers";
import { styles } from "./styles";

export interface DailyProductSubscriptionProps {
  product: Pick<ProductData, "sku" | "subscription">;
  /**
   * Its `sku_config` goes before the product's `sku` when subscribing, while loading goes by the
   * product's `sku`.
   */
  offer?: Pick<OfferData, "sku_config" | "offer_code">;
  navigator: ScreenNavigator;
  /**
   * A change from false to true loads again, since the subscription may have been changed on
   * another screen.
   */
  isActiveScreen?: boolean;
}

/**
 * Null, undefined and {} all count as empty. A plain truth test would take {} for a delivery slot
 * and draw a card with nothing to tell.
 */
const isFilled = (record?: object | null): boolean => Object.keys(record ?? {}).length > 0;

/** The part of a product's page that has it delivered by itself, and tells when it comes next. */
export function DailyProductSubscription(props: DailyProductSubscriptionProps) {
  const { product, offer, navigator, isActiveScreen = false } = props;
  const { sku, subscription } = product;
  // Without a `subscription` both flags are false: `load` then asks for nothing and neither offer
  // is drawn.
  const { is_subscribable: isSubscribable = false, is_schedulable: isSchedulable = false } =
    subscription ?? {};
  const [subscriptionInfo, setSubscriptionInfo] = useState<DailySubscriptionInfo>({});
  const [scheduledDeliveryInfo, setScheduledDeliveryInfo] = useState<DailyNextScheduleData>({});

  /** Guests and failures leave what is there. */
  const load = async () => {
    if (isSubscribable) {
      const answer = await DailySubscriptionService.getSubscriptionData(sku).catch(() => undefined);
      // A failed request leaves `answer` undefined and the state untouched, but an answer without
      // a `subProduct` empties it, so a cancelled subscription disappears.
      if (answer) setSubscriptionInfo(withoutNulls(answer.data?.data)?.subProduct ?? {});
    }
    // Asked after the first request has ended, whether or not that one succeeded, because its
    // failure is caught above.
    if (isSchedulable) {
      const answer = await DailySubscriptionService.getNextScheduledData(sku).catch(() => undefined);
      // An answer that is no record also clears the card, as it says that nothing is scheduled.
      if (answer) setScheduledDeliveryInfo(isRecord(answer.data) ? withoutNulls(answer.data) : {});
    }
  };
  // A ref and not state, as setting it need not draw anything anew.
  const hasLoaded = useRef(false);
  // An effect event sees the current props without being a dependency. Mounted inactive, it loads
  // once; turning active loads again; turning inactive does not.
  const appear = useEffectEvent(() => {
    if (isActiveScreen || !hasLoaded.current) void load();
    hasLoaded.current = true;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: who comes back may have changed it meanwhile
  useEffect(() => appear(), [isActiveScreen]);

  // Serves both offers, the repeated and the one-time. The last argument lets the cards catch up
  // with what was changed.
  const onSubscribe = () =>
    subscribe(navigator, { sku: offer?.sku_config ?? sku, offerCode: offer?.offer_code }, () => void load());
  const { deliverySlot, subType } = subscriptionInfo;
  const { is_next_delivery: isNextDelivery, data: next = {} } = scheduledDeliveryInfo;
  // The count in the card's note: a weekly subscription with an interval of 2 gives
  // "daily_sub_week" with a count of 2.
  const { interval } = DailySubscriptionUtil.getRhythm(subscriptionInfo);
  const isMonthly = subType === DailySubscriptionUtil.subType.MONTHLY;
  const { dailyAutoDeliveryGreen, dailyClockGreen } = ThemeManager.icons;

  return (
    <View style={styles.block}>
      {isSubscribable ? (
        <SubscriptionOffer
          navigator={navigator}
          subDiscount={isFilled(deliverySlot) ? undefined : subscription?.sub_discount}
          onSubscribe={onSubscribe}
        />
      ) : isSchedulable && !isNextDelivery ? (
        <ScheduleOffer onSchedule={onSubscribe} />
      ) : null}
      {deliverySlot && isFilled(deliverySlot) ? (
        <NextDelivery
          title={I18n.t("daily_next_auto_delivery")}
          text={joinWords([
            deliverySlot.deliveryDateParam ?? " ",
            `${formatDate(deliverySlot.deliveryDate, "MMM DD")} ${leftToRight(deliverySlot.deliveryTimeSlotName ?? "").toUpperCase()}`,
          ])}
          onManage={() =>
            void oneAtATime(navigator).push({ screen: "zarn.DailySubscriptionListScreen", passProps: {} })
          }
          icon={dailyAutoDeliveryGreen()}
          note={I18n.t(isMonthly ? "daily_sub_month" : "daily_sub_week", { count: interval })}
        />
      ) : null}
      {isNextDelivery ? (
        <NextDelivery
          title={next.msgTitle ?? ""}
          text={next.msgContent ?? ""}
          onManage={() =>
            void oneAtATime(navigator).push({ screen: "zarn.DailySubscriptionCartScreen", passProps: {} })
          }
          icon={dailyClockGreen()}
          note={I18n.t("daily_scheduled_for_day")}
        />
      ) : null}
    </View>
  );
}
