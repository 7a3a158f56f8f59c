/*
 * Lists the coupons for the cart in a sheet and applies or removes one, from the list or from a
 * typed code. Both actions run through change, which marks the code as busy, sends the request,
 * tells the opener that the cart changed, and closes the sheet on success. On failure the sheet
 * stays open with the error. The busy code is shared by the field and the cards, so one request
 * runs at a time.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../../src/api/isRefusal";
import { useAPI } from "../../../../src/api/useAPI";
import { CouponField } from "../../../../src/cart/CouponField";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import type { InstantCouponSuccess } from "../InstantCartData";
import { InstantCartService } from "../InstantCartService";
import { InstantCouponCard } from "./InstantCouponCard";

export interface InstantCouponsScreenProps extends ScreenProps {
  /** The cart has a coupon more, or one less. */
  onCouponActionSuccess: () => void;
  /**
   * Called after onCouponActionSuccess, and only for a coupon that was applied; removing one gives
   * no report.
   */
  onCouponAppliedSuccess: (report: InstantCouponSuccess) => void;
}

/** The coupons that go with the cart. One applies at a time. */
export function InstantCouponsScreen(props: InstantCouponsScreenProps) {
  const { navigator, onCouponActionSuccess, onCouponAppliedSuccess } = props;
  const sheet = useRef<OverlayHandle>(null);
  // A request can outlast the sheet, so state is set only while the screen is still there. The
  // callbacks to the opener run regardless, since the cart has changed either way.
  const isHere = useIsHere();
  const [answer, state, failure, , reload] = useAPI(InstantCartService.getCouponsList, undefined);
  const [error, setError] = useState("");
  // Undefined while nothing is being sent.
  const [busyCode, setBusyCode] = useState<string>();
  const coupons = present(answer?.coupons);

  // Takes a function, not a promise, so that the request starts after the busy mark is set and its
  // failure lands in the catch below.
  const change = async (code: string, send: () => Promise<InstantCouponSuccess | undefined>) => {
    setBusyCode(code);
    setError("");
    try {
      const report = await send();
      onCouponActionSuccess();
      if (report) onCouponAppliedSuccess(report);
      sheet.current?.close();
    } catch (problem) {
      // It may have been done all the same: the cart and the list say so.
      if (!isRefusal(problem)) {
        // A refusal means the server said no and nothing changed, so it skips this. After a
        // timeout, say, the outcome is unknown, and both the cart and this list are loaded again.
        onCouponActionSuccess();
        void reload();
      }
      if (isHere()) setError(getDefaultApiError(problem));
    }
    // Reached after success and failure alike, since the catch doesn't rethrow; otherwise the
    // buttons would stay disabled.
    if (isHere()) setBusyCode(undefined);
  };
  const apply = (code: string) =>
    void change(code, async () => {
      const { data } = await InstantCartService.applyCoupon(code);
      // An answer without a title gets a stock one with the code beneath it: {} for TEN becomes
      // the "coupon_applied" text with the subtitle TEN. The whole report is replaced, not filled
      // in.
      return data?.title ? data : { title: I18n.t("coupon_applied"), subtitle: code };
    });
  const remove = (code: string) =>
    void change(code, async () => {
      // The request names no coupon, as one applies at a time. The code serves only to show which
      // card is busy.
      await InstantCartService.removeCoupon();
      return undefined;
    });
  // In the field, the error of the last action goes before the failure to load the list, and its
  // onRemove just clears that error without a request.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      isLoading={state === ScreenState.LOADING}
      accessibilityLabel={I18n.t("instant_coupons")}
    >
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("instant_coupons")}
          </Text>
          <CouponField
            error={error || failure}
            onApply={apply}
            onRemove={() => setError("")}
            isLoading={busyCode !== undefined}
          />
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
            {coupons.map((coupon) => (
              <InstantCouponCard
                key={coupon.couponCode}
                coupon={coupon}
                isLoading={busyCode === coupon.couponCode}
                isBusy={busyCode !== undefined}
                onApply={() => apply(coupon.couponCode)}
                onRemove={() => remove(coupon.couponCode)}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The list takes its content's height up to half the screen, 400 on one 800 high, and scrolls
 * beyond that.
 */
const styles = StyleSheet.create({
  content: {
    gap: 14,
    minHeight: 220,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.5" },
});
