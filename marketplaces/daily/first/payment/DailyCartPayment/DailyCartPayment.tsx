import { useState } from "react";
import { Platform } from "react-native";
import { IsClearOfKeyboard, KeyboardAwareView } from "../../../../../src/kit/KeyboardAwareView";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { CouponRow } from "./CouponRow";
import { PaymentFooter } from "./PaymentFooter";
import { PriceSummary } from "./PriceSummary";
import { styles } from "./styles";

export interface DailyCartPaymentProps {
  navigator: ScreenNavigator;
  /** The shop is paid otherwise from now on, which the cart doesn't know yet. */
  onSelectPaymentMethod?: () => void;
}

/** What the cart comes to, how it is paid, and the way to order it. */
export function DailyCartPayment({ navigator, onSelectPaymentMethod }: DailyCartPaymentProps) {
  const [isCouponScreenVisible, setCouponScreenVisible] = useState(false);
  return (
    // The coupon's sheet makes room for the keyboard by itself.
    <IsClearOfKeyboard value={Platform.OS !== "ios" || isCouponScreenVisible}>
      <KeyboardAwareView style={styles.block}>
        <CouponRow navigator={navigator} onVisibilityChange={setCouponScreenVisible} />
        <PriceSummary />
        <PaymentFooter navigator={navigator} onSelectPaymentMethod={onSelectPaymentMethod} />
      </KeyboardAwareView>
    </IsClearOfKeyboard>
  );
}
