/*
 * Draws an address as a box with an icon, under an optional title row with a change button. The
 * caller supplies the handlers and can restyle the title and put content of its own above it.
 * PhoneLine and DeliveryWarningRow decide for themselves whether they have anything to show, so
 * their data is passed on as it comes.
 */
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { AddressLabel } from "../AddressLabel";
import { getCollectionPointData } from "../getCollectionPointData";
import { PhoneLine } from "../PhoneLine";
import { placeOf } from "../placeOf";
import { DeliveryWarningRow } from "./DeliveryWarningRow";
import type { ShownAddress } from "./ShownAddress";
import { styles } from "./styles";

export interface ShippingAddressProps {
  shippingAddress?: ShownAddress | null;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only together with a title, because the button sits in the title row.
   */
  onEditAddress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Called during render, and not at all while there is no address.
   */
  renderBefore?: () => ReactNode;
  /**
   * Without it the warning isn't shown, even if the address has one.
   */
  onDeliveryWarningPress?: () => void;
  showShadow?: boolean;
  /**
   * Takes away the box's padding too, so the content lines up with its surroundings.
   */
  hideBorder?: boolean;
}

/** Where an order goes, or went. */
export function ShippingAddress(props: ShippingAddressProps) {
  const { shippingAddress, title, onEditAddress, showShadow, hideBorder } = props;
  if (!shippingAddress) return null;
  const { label, phone, isPhoneVerified, collectionPointCode, collectionType } = shippingAddress;
  const { collectionPointAddress, mapAddress } = ThemeManager.icons;
  // The button's accessibility label joins the word for change with the title, such as "Deliver
  // to", so that a screen reader tells what will be changed. hideBorder comes last in the box's
  // style array because later entries win. An address without a ready text, or with an empty one,
  // is put together by placeOf.
  return (
    <View style={props.style}>
      {props.renderBefore?.()}
      {title ? (
        <View style={[styles.titleRow, props.titleWrapperStyle]}>
          <Text allowFontScaling accessibilityRole="header" style={[styles.title, props.titleStyle]}>
            {title}
          </Text>
          {typeof onEditAddress === "function" && (
            <Touchable accessibilityLabel={`${I18n.t("change")}, ${title}`} onPress={onEditAddress}>
              <Text allowFontScaling style={styles.change}>
                {I18n.t("change")}
              </Text>
            </Touchable>
          )}
        </View>
      ) : null}
      <View
        style={[styles.box, showShadow && ThemeManager.styles.shadow2(), hideBorder && styles.borderlessBox]}
      >
        <Image source={collectionPointCode ? collectionPointAddress() : mapAddress()} style={styles.icon} />
        <View style={styles.texts}>
          {label ? (
            <Text allowFontScaling style={styles.label}>
              {AddressLabel.getLabelTextFromIdOrText(label)}
            </Text>
          ) : null}
          {collectionPointCode ? (
            <Text allowFontScaling style={styles.label}>
              {getCollectionPointData(collectionType).addressTitle}
            </Text>
          ) : null}
          <Text allowFontScaling selectable style={styles.text}>
            {shippingAddress.address || placeOf(shippingAddress)}
          </Text>
          <PhoneLine phone={phone} isPhoneVerified={isPhoneVerified} style={styles.text} />
          <DeliveryWarningRow
            warning={shippingAddress.deliveryWarning}
            onPress={props.onDeliveryWarningPress}
          />
        </View>
      </View>
    </View>
  );
}
