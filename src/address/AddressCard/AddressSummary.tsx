/*
 * Draws the readable part of an address card: icon, title, name, place, phone and any notes. The
 * address type decides whose name and phone appear, the recipient's for a gift and the customer's
 * own otherwise. It has no state and handles no presses, so the card can put it inside a radio row
 * or show it bare.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { AddressData } from "../AddressData";
import { AddressLabel } from "../AddressLabel";
import { getAddressIconFromType } from "../getAddressIconFromType";
import { getCollectionPointData } from "../getCollectionPointData";
import { PhoneLine } from "../PhoneLine";
import { placeOf } from "../placeOf";
import { styles } from "./styles";

interface Props {
  address: AddressData;
  notAvailableForTradeIn?: boolean;
}

/**
 * The label wins over the type: a gift labelled "HOME" is titled by that label, and only one
 * without a label gets the gift title. An unknown or missing type falls through to the general
 * title.
 */
function titleOf({ type, label, collectionType }: AddressData): string {
  if (label) return AddressLabel.getLabelTextFromIdOrText(label);
  if (type === FormUtils.TYPE_COLLECTION) return getCollectionPointData(collectionType).addressTitle;
  return I18n.t(type === FormUtils.TYPE_GIFT ? "address_gift_title" : "address_title");
}

export function AddressSummary({ address, notAvailableForTradeIn }: Props) {
  const { type, phone, isPhoneVerified, defaultShipping } = address;
  const isGift = type === FormUtils.TYPE_GIFT;
  // Dropping the empty parts avoids stray spaces: a first name without a last name stands alone,
  // and with neither the result is empty and the line is left out.
  const name = isGift
    ? address.recipientName
    : [address.firstName, address.lastName].filter(Boolean).join(" ");
  return (
    <View style={styles.summary}>
      <Image source={getAddressIconFromType(type)} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text allowFontScaling style={styles.title}>
            {titleOf(address)}
          </Text>
          {defaultShipping && (
            <Text allowFontScaling style={styles.tag}>
              {I18n.t("address_selected")}
            </Text>
          )}
        </View>
        {name ? <Text allowFontScaling>{name}</Text> : null}
        <Text allowFontScaling style={styles.place}>
          {placeOf(address)}
        </Text>
        {isGift ? (
          <PhoneLine phone={address.recipientPhone} />
        ) : (
          <PhoneLine phone={phone} isPhoneVerified={isPhoneVerified} />
        )}
        {notAvailableForTradeIn && (
          <Text allowFontScaling style={styles.unavailable}>
            {I18n.t("address_not_for_trade_in")}
          </Text>
        )}
      </View>
    </View>
  );
}
