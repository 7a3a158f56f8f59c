/*
 * Shows what is about to be ordered in a sheet and places the order if a countdown passes without
 * a cancel. On mounting it hands a callback to onMount: the answer false starts the bar and the
 * timer, true closes the sheet. Timer, cancel button and back button all pass through one shared
 * fate, so the first of them decides and the others do nothing. After placing, the parent holds
 * the function that closes the sheet, and onDismiss is called at the unmount.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, BackHandler, Easing, View } from "react-native";
import { platform } from "../../../../platform";
import type { AddressData } from "../../../../src/address/AddressData";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { styles } from "./styles";

export interface FoodPlacingOrderScreenProps extends ScreenProps {
  /** Covers the sheet while the order is placed. Otherwise the checkout shows how it goes on. */
  shouldShowLoader?: boolean;
  /** The last check. The sheet closes if it holds the order back. */
  onMount: (callback: (isHeldBack: boolean) => void) => void;
  /**
   * Called when the countdown ends. The sheet doesn't close by itself then; it is up to the
   * receiver to call close.
   */
  placeOrder: (close: () => void) => void;
  /** The sheet has left, however that came. */
  onDismiss?: () => void;
  addressTitle: string;
  selectedAddress: AddressData;
  orderPaymentAmount?: number;
  paymentMethodCode: string;
  creditCardType?: string;
  creditCardMask?: string;
  couponInfoCode?: string;
  altTextCOD?: string;
}

/** How long the customer can still think again. */
const THINKING_TIME = 3000;

const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.rowTitle}>{title}</Text>
    {children}
  </View>
);

/** What is ordered, where it goes and how it is paid, for a last look before it leaves. */
export function FoodPlacingOrderScreen(props: FoodPlacingOrderScreenProps) {
  const { navigator, shouldShowLoader = false, addressTitle, selectedAddress, couponInfoCode } = props;
  const { orderPaymentAmount, paymentMethodCode, creditCardType, creditCardMask, altTextCOD } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Kept in a ref so that renders go on with the same value. It runs from 0 to 1 and is turned
  // into the bar's width below.
  const progress = useRef(new Animated.Value(0)).current;
  /** Decided once: an order that leaves can't be cancelled here, and one that was cancelled doesn't leave. */
  const fate = useRef<"open" | "placed" | "cancelled">("open");
  // The ref decides at once, even between two renders; this state is there to draw the hidden
  // button and the cover.
  const [isPlaced, setPlaced] = useState(false);
  const close = () => sheet.current?.close();
  const cancel = () => {
    // A press can still arrive before the disabled button is drawn. It must not close the sheet
    // over an order that has left.
    if (fate.current !== "open") return;
    fate.current = "cancelled";
    // This stops only the bar. The timer goes on until the unmount, and if it ends before that,
    // place finds "cancelled" and returns.
    progress.stopAnimation();
    close();
  };

  // As an effect event it calls the placeOrder of the latest render, although the timer was set in
  // an earlier one. As a dependency of the effect it could start the countdown anew.
  const place = useEffectEvent(() => {
    if (fate.current !== "open") return;
    fate.current = "placed";
    setPlaced(true);
    props.placeOrder(close);
  });
  const check = useEffectEvent((run: (isHeldBack: boolean) => void) => props.onMount(run));
  const goBack = useEffectEvent(cancel);
  const onDismiss = useEffectEvent(() => props.onDismiss?.());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // React's strict mode runs effects twice in development. The ref survives the cleanup, which
    // has set "cancelled", so without this line the second run could never place an order.
    fate.current = "open";
    check((isHeldBack) => {
      // The answer may come after a cancel or the unmount. A timer set then would have no cleanup
      // left to clear it.
      if (fate.current !== "open") return;
      if (isHeldBack) return goBack();
      // Width can't be animated by the native driver. The linear motion lets the bar show the
      // time: after 1500 ms progress is 0.5, which on a screen 391 wide gives 1 + 0.5 × 390 = 196.
      const motion = { toValue: 1, duration: THINKING_TIME, easing: Easing.linear, useNativeDriver: false };
      Animated.timing(progress, motion).start();
      // The order depends on this timer alone, not on the end of the animation.
      timer = setTimeout(place, THINKING_TIME);
    });
    // Heard before the sheet's own, which keeps it open.
    const backButton = BackHandler.addEventListener("hardwareBackPress", () => {
      // True is returned even when the order is placed and this does nothing, so the press goes no
      // further.
      goBack();
      return true;
    });
    return () => {
      clearTimeout(timer);
      backButton.remove();
      // A check that answers after the unmount then finds the fate settled. "placed" is left as it
      // is.
      if (fate.current === "open") fate.current = "cancelled";
      onDismiss();
    };
  }, [progress]);

  const { label, streetAddress, area } = selectedAddress;
  // The card type goes before the payment code; if it is missing or empty, the code is used.
  const method = getPaymentMethodData(creditCardType || paymentMethodCode, creditCardMask, altTextCOD);
  // Loyalty points show their name in the picture.
  const methodName = [method.text, method.number].filter(Boolean).join(" ");
  const { VectorAnimation } = platform.views;
  const { aOrderStatusPreparing } = ThemeManager.images;
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      canBeClosed={false}
      hideCloseButton
      accessibilityLabel={I18n.t("food_placing_order")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t("food_placing_order")}
            </Text>
            <Button
              title={I18n.t("common_cancel")}
              disabled={isPlaced}
              onPress={cancel}
              style={[styles.cancel, isPlaced && styles.hidden]}
              textStyle={styles.cancelText}
            />
          </View>
          <View style={styles.track}>
            <Animated.View
              style={[
                styles.bar,
                {
                  width: progress.interpolate({
                    inputRange: [0, 1],
                    outputRange: [1, ThemeManager.metrics.screenWidth()],
                  }),
                },
              ]}
            />
          </View>
          <Row title={addressTitle}>
            {label ? <Text style={styles.value}>{AddressLabel.getLabelTextFromIdOrText(label)}</Text> : null}
            <Text style={label ? styles.details : styles.value}>{joinWords([streetAddress, area])}</Text>
          </Row>
          <Row title={I18n.t("food_payment_method")}>
            <View style={styles.payment}>
              <Image
                source={method.image()}
                resizeMode="contain"
                style={methodName ? styles.icon : styles.nameplate}
              />
              {methodName ? <Text style={styles.value}>{methodName}</Text> : null}
              <Price price={orderPaymentAmount} style={styles.value} />
            </View>
          </Row>
          {couponInfoCode ? (
            <Row title={I18n.t("food_checkout_coupon_code")}>
              <Text style={[styles.value, styles.coupon]}>{couponInfoCode}</Text>
            </Row>
          ) : null}
          {isPlaced && shouldShowLoader && (
            <View accessibilityRole="progressbar" style={styles.cover}>
              <VectorAnimation source={aOrderStatusPreparing()} loop autoPlay style={styles.loader} />
            </View>
          )}
        </View>
      )}
    </Overlay>
  );
}
