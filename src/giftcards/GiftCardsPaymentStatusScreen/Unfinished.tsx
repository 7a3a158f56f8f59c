/*
 * Explains an order that has brought no gift cards, in words chosen from two facts: whether the
 * order failed and what became of the money. A failed order stays on the screen until the customer
 * presses the button. An open one also counts down and then calls the same handler as the button.
 */
import { useEffectEvent, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { Charge } from "../giftCardPayments";
import { styles } from "./styles";

interface Props {
  orderId: string;
  /** Otherwise it is still open. */
  isFailed: boolean;
  charge: Charge;
  onPressContinueShopping: () => void;
}

/**
 * Both are translation keys, which are looked up only when the view is drawn.
 */
type Words = readonly [title: string, text: string];
/**
 * Shared by "taken" and "returned": once an order has failed, the customer reads the same about
 * money that was taken as about money already sent back.
 */
const moneyBack: Words = ["gc_order_failed", "gc_order_failed_money_back"];
const failures: Readonly<Record<Charge, Words>> = {
  taken: moneyBack,
  returned: moneyBack,
  none: ["gc_txn_failed", "gc_txn_failed_desc"],
  unknown: ["gc_order_failed", "gc_order_failed_desc"],
};
/**
 * For an open order only "taken" leads here. The other three charges, "returned" and "none" among
 * them, get the unconfirmed words.
 */
const paid: Words = ["gc_txn_paid", "gc_txn_paid_desc"];
const unconfirmed: Words = ["gc_txn_pending", "gc_txn_pending_desc"];

/** Seconds until an order that stays open is left by itself. */
const REDIRECTION_TIME = 20;

/** There are no gift cards yet, or there will be none. */
export function Unfinished({ orderId, isFailed, charge, onPressContinueShopping }: Props) {
  // Zero means that no countdown runs. The start value is read on the first render only, so
  // isFailed has to be settled before this is mounted.
  const [redirectionTime, setRedirectionTime] = useState(isFailed ? 0 : REDIRECTION_TIME);
  // An effect event sees the newest redirectionTime, so the interval can go on calling it without
  // being set up again each second.
  const tick = useEffectEvent(() => {
    setRedirectionTime(redirectionTime - 1);
    // The tick that takes the count from 1 to 0 also leaves, so 20 ticks of a second each pass
    // before that.
    if (redirectionTime === 1) onPressContinueShopping();
  });
  const isCounting = redirectionTime > 0;
  // Depends on isCounting rather than on the number, so one interval serves the whole countdown
  // and is cleared when the count reaches zero.
  useVisibleEffect(() => {
    if (!isCounting) return undefined;
    const clock = setInterval(() => tick(), 1000);
    return () => clearInterval(clock);
  }, [isCounting]);

  const openWords = charge === "taken" ? paid : unconfirmed;
  const [title, text] = isFailed ? failures[charge] : openWords;
  const { giftCardsOrderPending, emptyError } = ThemeManager.images;
  return (
    <View style={styles.waiting}>
      <Image
        source={isFailed ? emptyError() : giftCardsOrderPending()}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t(title)}
      </Text>
      <Text allowFontScaling style={styles.order}>
        {I18n.t("gc_order_id")} {leftToRight(orderId)}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {I18n.t(text)}
      </Text>
      <PrimaryButton
        title={I18n.t("gc_go_to_gift_cards")}
        onPress={onPressContinueShopping}
        style={styles.button}
      />
      {isCounting ? (
        <Text allowFontScaling accessibilityLiveRegion="none" style={styles.text}>
          {I18n.t("gc_redirection_in_x_seconds", { redirectionTime })}
        </Text>
      ) : null}
    </View>
  );
}
