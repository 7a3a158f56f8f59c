/*
 * Draws an input for a code with an apply button, and beneath it why the coupon was refused. The
 * parent owns the text, the coupon and the loading flag; the one state kept here is whether the
 * input has the focus. Typing, applying and clearing go up through callbacks, and the outcome
 * comes back in coupon.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HapticsView } from "../../kit/HapticsView";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CartCouponData } from "../CartData";
import { getCouponStatus } from "../coupons";
import { styles } from "./styles";

interface Props {
  coupon?: CartCouponData;
  text: string;
  onChangeText: (text: string) => void;
  isLoading: boolean;
  onApply: (code: string) => void;
  /**
   * Offered while getCouponStatus calls the coupon rejected. Emptying the text is left to the
   * parent, which owns it.
   */
  onClear: () => void;
  /**
   * Needed for links in errorHTML: without it openPage does nothing.
   */
  navigator?: ScreenNavigator;
}

/** Takes a code, and says why the last one was refused. */
export function CouponField(props: Props) {
  const { coupon, text, onChangeText, isLoading, onApply, onClear, navigator } = props;
  const [inputActive, setInputActive] = useState(false);
  // Governs the button and, together with the marketplace, the haptics around it, so a press that
  // can't apply gives no feedback.
  const isDisabled = !text || isLoading;
  const openPage = (link: string) =>
    void navigator?.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } });
  // errorHTML wins over error, so a coupon with both shows one reason and not two. The live region
  // is there before any reason is, which lets a screen reader announce the text when it arrives.
  return (
    <View>
      <View style={[styles.card, styles.field, inputActive && styles.active]}>
        <TextInput
          value={text}
          onChangeText={onChangeText}
          onFocus={() => setInputActive(true)}
          onBlur={() => setInputActive(false)}
          onSubmitEditing={() => onApply(text)}
          placeholder={I18n.t("enter_coupon_code")}
          placeholderTextColor="#7E859B"
          accessibilityLabel={I18n.t("enter_coupon_code")}
          autoCorrect={false}
          allowFontScaling={false}
          returnKeyType="done"
          style={styles.input}
        />
        {getCouponStatus(coupon) === "rejected" ? (
          <Button accessibilityLabel={I18n.t("coupon_clear")} onPress={onClear} style={styles.clear}>
            <Image source={ThemeManager.icons.clearInput()} style={styles.clearIcon} />
          </Button>
        ) : null}
        <HapticsView disabled={!Marketplace.isZarn() || isDisabled}>
          <Button
            title={I18n.t("apply")}
            isLoading={isLoading}
            disabled={isDisabled}
            onPress={() => onApply(text)}
            style={styles.button}
            textStyle={[styles.apply, !text && styles.disabled]}
          />
        </HapticsView>
      </View>
      <View aria-live="polite">
        {coupon?.errorHTML ? (
          <HtmlView
            value={coupon.errorHTML}
            onLinkPress={openPage}
            stylesheet={{ p: styles.error }}
            style={styles.reason}
          />
        ) : coupon?.error ? (
          <Text style={[styles.reason, styles.error]}>{coupon.error}</Text>
        ) : null}
      </View>
    </View>
  );
}
