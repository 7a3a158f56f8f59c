/*
 * Shows where orders go, with a membership icon or an arrival estimate in the marketplaces that
 * have one, and lets the customer change the place. The current experience is asked for a place
 * first, the address book after that. Both the button and the far-away tooltip call changeAddress,
 * which tracks the press and then opens a modal.
 */
import { useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { InstantETA } from "../../../marketplaces/instant/cart/InstantETA";
import { FarAwayTooltip } from "../../address/FarAwayTooltip";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import { VIPGlobalInfoIcon } from "../../membership/VIPGlobalInfoIcon";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { DeliverToButton } from "./DeliverToButton";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  trackingParams?: Record<string, string>;
  isHome?: boolean;
  onAlertVisibilityChange?: (isVisible: boolean) => void;
  farAwayTooltipStyle?: StyleProp<ViewStyle>;
  farAwayTooltipArrowStyle?: StyleProp<ViewStyle>;
}

/** Where the customer's orders go, and when they can come where the marketplace says so. */
export function GlobalInfo(props: Props) {
  const { navigator, style, trackingParams, isHome, onAlertVisibilityChange } = props;
  const context = useContext(Marketplace.context);
  const whoami = useAppSelector((state) => state.whoami.data);
  const addresses = useAppSelector((state) => state.address.addresses);
  // There may be no current experience; the empty object then leaves both undefined.
  const { selectedAddress, selectedPin } = ExperienceUtil.getCurrentExperience(whoami, context) ?? {};
  // An empty book never reaches getSelectedAddress. It leaves address undefined, which sends the
  // customer to the map below.
  const address = selectedAddress ?? (addresses.length > 0 ? getSelectedAddress(addresses) : undefined);

  // Goes by address, not by the place on the button. With a pin in Marina and Al Ain in the book,
  // the button says Marina, yet a press opens the address selection; with an empty book it opens
  // the map with the pin as its location.
  const changeAddress = () => {
    AnalyticsZAT.track("deliver_to_click", trackingParams);
    void navigator.showModal(
      address
        ? {
            screen: "zarn.AddressSelectScreen",
            passProps: { isGlobalAddressChange: true, trackingParams },
          }
        : { screen: "zarn.InitMapScreen", passProps: { location: selectedPin } },
    );
  };

  // A pin without an area has no name to show, so the button falls back to address. The tooltip
  // needs a selectedAddress: one taken from the book doesn't bring it up.
  return (
    <View style={style}>
      <View style={[styles.row, isHome && styles.rowOnHome]}>
        <DeliverToButton
          place={selectedAddress ?? (selectedPin?.area ? selectedPin : address)}
          onPress={changeAddress}
        />
        {isHome && context.isZarn() && <VIPGlobalInfoIcon navigator={navigator} />}
        {context.isInstant() && (
          <InstantETA
            style={styles.instantEta}
            getItInStyle={styles.getItInStyle}
            textStyle={styles.estimate}
          />
        )}
      </View>
      {/* Hastio's home warns by itself, below all of this. */}
      {selectedAddress && !context.isHastio() && (
        <FarAwayTooltip
          selectedAddress={selectedAddress}
          onAlertVisibilityChange={onAlertVisibilityChange}
          onPress={changeAddress}
          style={props.farAwayTooltipStyle}
          arrowStyle={props.farAwayTooltipArrowStyle}
        />
      )}
    </View>
  );
}
