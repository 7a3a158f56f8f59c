/*
 * Puts the cart's coupon field above the other offers. It keeps no state: it takes the coupon
 * apart into the code and error that CouponField wants, and hands its own props on to
 * CouponOffers. A typed code and a raffle's code both leave through the same onApply.
 */
import { View } from "react-native";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { HtmlView } from "../../kit/HtmlView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartCouponData, CouponTray } from "../CartData";
import { CouponField } from "../CouponField";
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

/** The cart's coupon, and what else there is to save by. */
export function CouponInput(props: CouponInputProps) {
  const { coupon, isLoading, onApply, onRemove, navigator } = props;
  const openLink = (linkUrl: string) => ModuleHelper.handlePress({ linkUrl, navigator });
  // The HTML reason goes first, drawn by HtmlView so that its links work. If both reasons are
  // empty, CouponField gets a falsy error and shows the code as applied.
  return (
    <View style={styles.container}>
      <CouponField
        code={coupon?.code}
        error={
          coupon?.errorHTML ? (
            <HtmlView
              value={coupon.errorHTML}
              onLinkPress={openLink}
              stylesheet={{ p: styles.error }}
              style={styles.reason}
            />
          ) : (
            coupon?.error
          )
        }
        isLoading={isLoading}
        onApply={onApply}
        onRemove={onRemove}
      />
      <CouponOffers {...props} />
    </View>
  );
}
