/*
 * Shows a phone number and, while it isn't verified, a warning and a button that unfolds a
 * verification form beneath. The only state kept here is whether that form is open. Whether the
 * number is verified comes from the props alone, so after a success the parent has to pass a new
 * isPhoneVerified for the warning to go.
 */
import { useState } from "react";
import { View } from "react-native";
import { PhoneVerification } from "../../account/PhoneVerification";
import { PhoneLine } from "../../address/PhoneLine";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  phone?: string;
  /**
   * Left out, it counts as not verified.
   */
  isPhoneVerified?: boolean;
  orderNumber?: string;
  navigator: ScreenNavigator;
  showIcon?: boolean;
  hideTitle?: boolean;
  /**
   * Called after the form has ended well, not when it is cancelled.
   */
  onVerify?: () => void;
}

/** The number that the driver calls. One that isn't verified can be, on the spot. */
export function OrderPhoneVerification(props: Props) {
  // The icon shows unless showIcon is false, whereas the title shows unless hideTitle is set.
  const { phone, isPhoneVerified, orderNumber, navigator, showIcon = true, hideTitle, onVerify } = props;
  const [isVerifyingPhone, setVerifyingPhone] = useState(false);

  // One handler for both titles of the button: it opens a closed form and cancels an open one.
  // Each press is tracked, the cancelling one too.
  const verifyPhone = () => {
    setVerifyingPhone(!isVerifyingPhone);
    AnalyticsZAT.track("od_phone_verify", { oid: orderNumber });
  };
  // Closes the form before telling the parent. Without that, the form would stay open for as long
  // as the parent still passes an unverified number.
  const onPhoneVerified = () => {
    setVerifyingPhone(false);
    onVerify?.();
  };
  // The form also checks isPhoneVerified, so it disappears if the parent learns of the
  // verification some other way while it is open. Cancelling unmounts the form, so opening it
  // again mounts a new one.
  return (
    <View style={styles.row}>
      {showIcon ? <Image source={ThemeManager.icons.orderDetailsPhone()} style={styles.phoneIcon} /> : null}
      <View style={styles.column}>
        {hideTitle ? null : <Text style={styles.title}>{I18n.t("phone_number").toUpperCase()}</Text>}
        <View style={styles.line}>
          <PhoneLine phone={phone} isPhoneVerified={Boolean(isPhoneVerified)} />
          {isPhoneVerified ? null : (
            <>
              <Text style={styles.warning}>{I18n.t("not_verified")}</Text>
              <Button
                title={I18n.t(isVerifyingPhone ? "common_cancel" : "verify_number")}
                onPress={verifyPhone}
                style={styles.button}
                textStyle={styles.link}
              />
            </>
          )}
        </View>
        {isVerifyingPhone && !isPhoneVerified ? (
          <PhoneVerification
            title={I18n.t("otp_form_title_orders")}
            description={I18n.t("otp_form_description_orders")}
            phoneNumber={phone}
            orderNumber={orderNumber}
            isPhoneVerified={isPhoneVerified}
            navigator={navigator}
            onVerify={onPhoneVerified}
            style={styles.form}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The line wraps, so a long number pushes the warning or the button onto a next row. The automatic
 * start margin moves the button to the far end of its row, in either reading direction.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  phoneIcon: { width: 20, height: 20 },
  column: { flex: 1 },
  title: { fontSize: 12, color: "$grayColor" },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 6 },
  warning: { fontSize: 13, color: "$redColor" },
  button: { marginStart: "auto" },
  link: { color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  form: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderColor: "$borderColor" },
});
