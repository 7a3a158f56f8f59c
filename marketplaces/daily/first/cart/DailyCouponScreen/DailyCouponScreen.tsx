/*
 * Shows a sheet for entering, applying and removing the cart's coupon. The typed text lives in the
 * form, while the coupon, its loading flag and the invoice come from the store. Applying or
 * removing dispatches an action, and the form then follows whatever coupon the store holds. A
 * change of code or error remounts the form, which resets the text. The sheet closes through the
 * overlay's handle, and the caller hears of it when the screen unmounts.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import { CartActions } from "../../../../../src/cart/CartActions";
import type { CartCouponData } from "../../../../../src/cart/CartData";
import { getCouponStatus } from "../../../../../src/cart/coupons";
import { ModuleHelper } from "../../../../../src/cms/ModuleHelper";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Collapsible } from "../../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { Loader } from "../../../../../src/kit/Loader";
import { Overlay, type OverlayHandle } from "../../../../../src/kit/Overlay";
import { Price } from "../../../../../src/kit/Price";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import { TextInput } from "../../../../../src/kit/TextInput";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { styles } from "./styles";

export interface DailyCouponScreenProps extends ScreenProps {
  /** Links in a refusal open there. */
  cartScreenNavigator: ScreenNavigator;
  /** The sheet has gone, whichever way. */
  onClose?: () => void;
}

/** Where the customer types a coupon for the cart, and sees what it saves. */
export function DailyCouponScreen({ navigator, cartScreenNavigator, onClose }: DailyCouponScreenProps) {
  const sheet = useRef<OverlayHandle>(null);
  // A cart without a coupon becomes an empty object, so the form can read its fields without
  // checks. The form's key is then "undefined undefined", which is still a steady value.
  const coupon = useAppSelector(({ cart }) => cart.coupon) ?? {};
  // Reads the newest onClose at the moment of closing, although the effect below runs only once.
  const tellClosed = useEffectEvent(() => onClose?.());
  // Only the cleanup matters here. Being tied to unmounting, it covers the cancel button, a
  // followed link and a dismissal by the overlay alike.
  useEffect(() => () => tellClosed(), []);

  const closeModal = () => sheet.current?.close();
  // The target opens on the cart screen's navigator because this sheet is closing and its own
  // navigator goes with it.
  const onCouponLinkPressed = (linkUrl: string) => {
    closeModal();
    ModuleHelper.handlePress({ linkUrl, navigator: cartScreenNavigator });
  };
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      hideCloseButton
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("daily_coupon_header")}
    >
      {() => (
        <CouponForm
          // Another coupon, or another word about it, begins anew.
          key={`${coupon.code} ${coupon.error}`}
          coupon={coupon}
          closeModal={closeModal}
          onLinkPress={onCouponLinkPressed}
        />
      )}
    </Overlay>
  );
}

interface FormProps {
  coupon: CartCouponData;
  closeModal: () => void;
  onLinkPress: (link: string) => void;
}

/**
 * Typing changes local state alone; the store hears of the text once it is applied. The status
 * decides the rest: an applied coupon locks the field, a rejected one leaves it open for
 * correction, and both offer the clear button.
 */
function CouponForm({ coupon, closeModal, onLinkPress }: FormProps) {
  const dispatch = useAppDispatch();
  // The same flag drives the loaders of the clear button and the add button.
  const isLoading = useAppSelector(({ cart }) => cart.couponIsLoading);
  const { code = "" } = coupon;
  // The code is taken over on mount only, so later changes to it reach the field through the
  // remount that the key causes. Without a coupon the field starts empty.
  const [couponCodeText, setCouponCodeText] = useState(code);
  const status = getCouponStatus(coupon);
  const isValid = status === "applied";
  const isInvalid = status === "rejected";

  const applyCoupon = () => {
    Keyboard.dismiss();
    dispatch(CartActions.applyCartCoupon(couponCodeText));
  };
  const removeCoupon = () => dispatch(CartActions.removeCartCoupon());
  // Sending the stored code again would bring nothing new. After "ABC" is rejected the button
  // stays disabled until the text differs, for example "ABD", and it is also disabled for an empty
  // field or an applied coupon.
  const isAddButtonDisabled = couponCodeText === code || couponCodeText === "" || isValid;
  const { couponValid, clearInput } = ThemeManager.icons;
  // The add button shows its loader only while it could be pressed, so removing an applied coupon
  // spins the clear button alone. The live region stays mounted while its content changes, which
  // lets screen readers announce a refusal or the savings. A refusal without HTML falls back to
  // its plain text.
  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("daily_coupon_header")}
        </Text>
        <Button
          title={I18n.t(isValid ? "daily_coupon_back_to_cart" : "common_cancel")}
          onPress={closeModal}
          textStyle={styles.back}
        />
      </View>
      <View style={[styles.field, isValid && styles.valid, isInvalid && styles.invalid]}>
        {isValid ? <Image source={couponValid()} style={styles.validIcon} /> : null}
        <TextInput
          value={couponCodeText}
          onChangeText={setCouponCodeText}
          onSubmitEditing={applyCoupon}
          editable={!isValid}
          placeholder={I18n.t("daily_coupon_input_placeholder")}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          accessibilityLabel={I18n.t("daily_coupon_input_placeholder")}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          style={styles.input}
        />
        {isValid || isInvalid ? (
          <Button
            accessibilityLabel={I18n.t("coupon_clear")}
            isLoading={isLoading}
            renderLoader={() => <Loader size={23} />}
            onPress={removeCoupon}
            style={styles.clear}
          >
            <Image source={clearInput()} style={styles.clearIcon} />
          </Button>
        ) : null}
      </View>
      <View aria-live="polite">
        {isInvalid ? (
          <HtmlView
            value={coupon.errorHTML || coupon.error}
            onLinkPress={onLinkPress}
            stylesheet={{ p: styles.error, a: styles.link }}
          />
        ) : null}
        <Collapsible isCollapsed={!isValid}>
          <Savings message={coupon.message} />
        </Collapsible>
      </View>
      <PrimaryButton
        title={I18n.t("daily_coupon_add_button")}
        disabled={isAddButtonDisabled}
        isLoading={!isAddButtonDisabled && isLoading}
        onPress={applyCoupon}
      />
    </View>
  );
}

/**
 * Names one amount, with the discount ahead of the cashback. A discount of 10 beside a cashback of
 * 5 shows 10, and a discount of 0 shows the 5.
 */
function Savings({ message }: Pick<CartCouponData, "message">) {
  const { discountCoupon, cashbackCoupon } = useAppSelector(({ cart }) => cart.invoice) ?? {};
  return (
    <View style={styles.savings}>
      {message ? (
        <Text allowFontScaling style={styles.text}>
          {message}
        </Text>
      ) : null}
      <Text allowFontScaling style={styles.text}>
        {I18n.t("daily_coupon_savings_text")}{" "}
        <Price price={amountOf(discountCoupon) ? discountCoupon : cashbackCoupon} style={styles.saved} />
      </Text>
    </View>
  );
}
