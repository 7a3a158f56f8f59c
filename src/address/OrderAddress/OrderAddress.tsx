/*
 * Draws the address of an order from top to bottom and leaves out the rows that have no data.
 * Verifying the phone opens a modal, and the number it reports back is kept in local state, so the
 * row turns to verified even if the page doesn't load the address again. The delivery warning
 * opens an overlay with its details, and the gift's info icon opens an alert.
 */
import { useState } from "react";
import { Alert, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddressLabel } from "../AddressLabel";
import { getAddressIconFromType } from "../getAddressIconFromType";
import { getCollectionPointData } from "../getCollectionPointData";
import { PhoneLine } from "../PhoneLine";
import { placeOf } from "../placeOf";
import { DeliveryWarningRow, type ShownAddress } from "../ShippingAddress";
import { styles } from "./styles";

export interface OrderAddressProps {
  /**
   * Both null and undefined draw nothing at all.
   */
  shippingAddress?: ShownAddress | null;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  title?: string;
  /**
   * Gets its button only where editAddressTitle is given too, as that is the button's text.
   */
  onEditAddress?: () => void;
  /** The order's own word for the change. */
  editAddressTitle?: string;
  /** The customer has verified the phone; gets a text that says so. */
  onVerifyPhone?: (message: string) => void;
}

/** The address of an order on the order's own pages. */
export function OrderAddress(props: OrderAddressProps) {
  const { shippingAddress, navigator, style, title, onEditAddress, editAddressTitle, onVerifyPhone } = props;
  // Holds the number and not a mere flag, so the proof lapses once the address comes with another
  // phone. After +971-50-2345678 is verified here, the row shows it as verified although
  // shippingAddress may still say false.
  const [provedPhone, setProvedPhone] = useState<string>();
  // Must stay below useState: hooks have to run in the same order on each render, also when the
  // address arrives later.
  if (!shippingAddress) return null;
  const { label, firstName, lastName, type, phone, deliveryWarning } = shippingAddress;
  const { recipientName, recipientPhone, collectionPointCode, collectionType } = shippingAddress;
  // Not every page that shows the address loads it again.
  const isPhoneVerified = (provedPhone && provedPhone === phone) || shippingAddress.isPhoneVerified;
  // A ready name wins. Otherwise the parts are joined without stray spaces: Layla and Haddad give
  // "Layla Haddad", Layla alone gives "Layla", and with neither the row is left out.
  const name = shippingAddress.name || [firstName, lastName].filter(Boolean).join(" ");

  // Reached only where isPhoneVerified is exactly false. Undefined means that the state isn't
  // known, and then neither the link nor the verified text is shown.
  const verifyPhone = () =>
    void navigator.showModal({
      screen: "zarn.PhoneVerificationScreen",
      passProps: {
        shippingAddress,
        dismissOnVerify: true,
        description: I18n.t("address_verify_number_description"),
        // The row is updated even where the page passes no onVerifyPhone. That callback gets the
        // text to show, while the number stays here.
        onVerify: (proved) => {
          setProvedPhone(proved);
          onVerifyPhone?.(I18n.t("phone_verified"));
        },
      },
    });
  // Passes the whole warning, with its message and icons, since the row itself shows just the
  // title.
  const showWarning = () =>
    void navigator.showOverlay({
      screen: "zarn.CheckoutDeliveryWarningScreen",
      passProps: { deliveryWarning },
    });
  const explainRecipient = () => Alert.alert("", I18n.t("address_gift_description"));

  // The title's Text is drawn even without a title when there is a change button, because its flex
  // pushes the button to the far end. PhoneLine gets no isPhoneVerified here, as this row tells
  // the state in words or with a link instead of the icon. A gift without a recipientPhone still
  // shows the name, for PhoneLine then draws nothing.
  return (
    <View style={[styles.container, style]}>
      {title || (onEditAddress && editAddressTitle) ? (
        <View style={styles.titleRow}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {onEditAddress && editAddressTitle ? (
            <Touchable accessibilityLabel={editAddressTitle} onPress={onEditAddress} style={styles.change}>
              <Text allowFontScaling style={styles.changeText}>
                {editAddressTitle}
              </Text>
            </Touchable>
          ) : null}
        </View>
      ) : null}
      {label ? (
        <Text allowFontScaling style={styles.label}>
          {AddressLabel.getLabelTextFromIdOrText(label)}
        </Text>
      ) : null}
      {collectionPointCode ? (
        <View style={styles.row}>
          <Image source={getAddressIconFromType(FormUtils.TYPE_COLLECTION)} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {getCollectionPointData(collectionType).addressTitle}
          </Text>
        </View>
      ) : null}
      {name ? (
        <Text allowFontScaling style={styles.text}>
          {name}
        </Text>
      ) : null}
      <Text allowFontScaling selectable style={styles.text}>
        {shippingAddress.address || placeOf(shippingAddress)}
      </Text>
      {phone ? (
        <View style={styles.row}>
          <PhoneLine phone={phone} style={styles.text} />
          {isPhoneVerified === true && (
            <Text allowFontScaling style={styles.verified}>
              {I18n.t("phone_verified")}
            </Text>
          )}
          {isPhoneVerified === false && (
            <Touchable accessibilityLabel={I18n.t("address_verify_phone")} onPress={verifyPhone}>
              <Text allowFontScaling style={styles.verify}>
                {I18n.t("address_verify_phone")}
              </Text>
            </Touchable>
          )}
        </View>
      ) : null}
      {type === FormUtils.TYPE_GIFT && recipientName ? (
        <View style={styles.row}>
          <Text allowFontScaling style={styles.text}>
            {recipientName}
          </Text>
          <PhoneLine phone={recipientPhone} style={styles.text} />
          <Touchable accessibilityLabel={I18n.t("address_gift")} onPress={explainRecipient}>
            <Image source={ThemeManager.icons.infoBlueLarge()} style={styles.info} />
          </Touchable>
        </View>
      ) : null}
      <DeliveryWarningRow warning={deliveryWarning} onPress={showWarning} />
    </View>
  );
}
