/*
 * Draws the address card of the checkout, with the delivery options inside it, then the gift
 * messages and a callout about savings. looksOf turns the kind of address into titles, icon and
 * the tab to open, so the drawing code needs no cases of its own. A press on the address opens the
 * tab of its own kind, while the switch button opens the other. Edits and the wish to see dates
 * are passed on to DeliveryOptions.
 */
import { View } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { AddressTabType } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CheckoutSessionData } from "../CheckoutSessionData";
import { GiftMessages } from "../GiftMessages";
import { openActionLink } from "../openActionLink";
import type { EditSession } from "../SessionEdits";
import { styles as shared } from "../styles";
import { DeliveryOptions } from "./DeliveryOptions";

interface Props {
  session: CheckoutSessionData;
  address: AddressData;
  navigator: ScreenNavigator;
  onEdit: EditSession;
  /**
   * Gets the tab to start on, one of the AddressTabType values taken out below.
   */
  onOpenAddresses: (tab: number) => void;
  /** The customer wants to see the dates on which it can come. */
  onShowDates: () => void;
}

const { ADDRESSES, COLLECTION } = AddressTabType;

/**
 * Gives the address as it is now, plus "other", which describes the switch to the opposite kind. A
 * locker, for example, has the title "collection_point" and the tab COLLECTION, and its other
 * leads to ADDRESSES with the event "to_address".
 */
function looksOf({ type, collectionType }: AddressData) {
  const { icons } = ThemeManager;
  // Any type but "collection", a missing one included, is treated as a delivery address.
  if (type !== "collection") {
    return {
      title: I18n.t("address"),
      label: I18n.t("deliver_to"),
      icon: icons.checkoutAddress(),
      tab: ADDRESSES,
      other: { title: I18n.t("checkout_switch_to_collection"), event: "to_locker", tab: COLLECTION },
    };
  }
  // Only title and icon depend on this; a collection point that is no locker shares the label, the
  // tab and the way back.
  const isLocker = collectionType === "locker";
  return {
    title: I18n.t(isLocker ? "collection_point" : "pickup_point"),
    label: I18n.t("drop_at"),
    icon: isLocker ? icons.checkoutLockerAddress() : icons.checkoutPickupPointAddress(),
    tab: COLLECTION,
    other: { title: I18n.t("checkout_switch_to_address"), event: "to_address", tab: ADDRESSES },
  };
}

/** Where the order goes, how it is handed over, and what could be saved on it. */
export function AddressSection({ session, address, onOpenAddresses, ...rest }: Props) {
  // What remains in rest is navigator, onEdit and onShowDates, spread into DeliveryOptions below.
  // A prop added to Props travels there too unless it is taken out in the parameters.
  const { title, label, icon, tab, other } = looksOf(address);
  // Either of the two flags is enough for the switch button, which is also the customer's way back
  // from collection to an address. A callout without a message is left out; one with a message but
  // no action is drawn and can't be pressed.
  const { savingCallout, showLockers, showCollectionPoints } = session;
  const switchKind = () => {
    // The event names where the customer is heading, not the kind being left.
    AnalyticsZAT.track("switch_address_click", { type: other.event });
    onOpenAddresses(other.tab);
  };
  return (
    <>
      <View style={shared.card}>
        <View style={shared.row}>
          <Text accessibilityRole="header" style={shared.title}>
            {title}
          </Text>
          {showLockers || showCollectionPoints ? (
            <Button title={other.title} onPress={switchKind} textStyle={shared.link} />
          ) : null}
        </View>
        <Touchable
          testID="checkout_address_button"
          accessibilityLabel={undefined}
          onPress={() => onOpenAddresses(tab)}
          style={shared.choice}
        >
          <Image source={icon} style={styles.kind} />
          <View style={shared.grow}>
            <Text style={shared.note}>{label}</Text>
            <Text numberOfLines={2} style={shared.text}>
              {joinWords([address.streetAddress, address.area])}
            </Text>
          </View>
          <Image source={ThemeManager.icons.arrowRight()} style={shared.icon} />
        </Touchable>
        <DeliveryOptions session={session} {...rest} />
      </View>
      <GiftMessages giftMessages={session.giftMessages} navigator={rest.navigator} style={styles.gift} />
      {savingCallout?.message ? (
        <Touchable
          accessibilityLabel={undefined}
          disabled={!savingCallout.action}
          onPress={() => openActionLink(rest.navigator, savingCallout.action ?? "", "address_section")}
          style={styles.saving}
        >
          <HtmlView value={savingCallout.message} style={shared.grow} />
          {savingCallout.icon ? (
            <Image source={{ uri: savingCallout.icon }} resizeMode="contain" style={styles.kind} />
          ) : null}
        </Touchable>
      ) : null}
    </>
  );
}

/**
 * "kind" sizes both the address icon and the picture in the callout. The callout's picture comes
 * from a URI, and React Native gives such an image no size of its own, so without these numbers it
 * would not show.
 */
const styles = StyleSheet.create({
  gift: { marginTop: 10, marginHorizontal: 10, paddingTop: 10, borderRadius: 12 },
  kind: { width: 24, height: 24 },
  saving: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 44,
    marginTop: 10,
    marginHorizontal: 10,
    paddingVertical: 8,
    paddingHorizontal: "$edgeSpacing",
    borderRadius: 12,
    backgroundColor: "$lightGreenColor",
  },
});
