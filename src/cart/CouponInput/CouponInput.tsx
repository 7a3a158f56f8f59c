import { useState } from "react";
import { View } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartCouponData, CouponTray } from "../CartData";
import { getCouponStatus } from "../coupons";
import { AppliedCoupon } from "./AppliedCoupon";
import { CouponField } from "./CouponField";
import { CouponOffers } from "./CouponOffers";
import { styles } from "./styles";

export interface CouponInputProps {
  coupon?: CartCouponData;
  /** A coupon is being applied or removed. */
  isLoading: boolean;
  onApply: (code: string) => void;
  onRemove: () => void;
  couponTray?: CouponTray;
  /** A button opens the coupon centre. */
  showAvailableOffersButton?: boolean;
  cartTotal: number;
  navigator: ScreenNavigator;
}

/** Where the customer types a coupon, and takes it off again. */
export function CouponInput(props: CouponInputProps) {
  const { coupon, isLoading, onApply, onRemove, navigator } = props;
  const [text, setText] = useState(coupon?.code ?? "");
  const remove = () => {
    setText("");
    onRemove();
  };
  return (
    <View style={styles.container}>
      {getCouponStatus(coupon) === "applied" ? (
        <AppliedCoupon code={coupon?.code} isLoading={isLoading} onRemove={remove} />
      ) : (
        <CouponField
          coupon={coupon}
          text={text}
          onChangeText={setText}
          isLoading={isLoading}
          onApply={onApply}
          onClear={remove}
          navigator={navigator}
        />
      )}
      <CouponOffers {...props} />
    </View>
  );
}
