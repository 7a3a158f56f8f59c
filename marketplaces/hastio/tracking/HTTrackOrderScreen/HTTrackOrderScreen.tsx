/*
 * Shows one order's tracking: a map while there are places to show, then progress, actions and
 * details on a sheet. useHTOrder supplies the data and the loading flags, and renderOrder chooses
 * between the loader, the empty state and the order. The outer component only sets a key from the
 * owner, so that a change of customer mounts Tracking afresh and none of its state carries over.
 * Header and chat link stand outside OfCustomer and outside that choice, so they show while the
 * order is still loading.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { useOwner } from "../../../../src/account/useOwner";
import { DeliveryMap } from "../../../../src/delivery/DeliveryMap";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ChatLink } from "../../account/ChatLink";
import { HTZendeskChat } from "../../account/HTZendeskChat";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTLoader } from "../../kit/HTLoader";
import { NoOrder } from "../../orders/NoOrder";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { HTOrderInfoSection } from "../HTOrderInfoSection";
import { HTTrackingHeader } from "../HTTrackingHeader";
import { HTTrackOrderVisualProgress } from "../HTTrackOrderVisualProgress";
import { placesOf } from "../placesOf";
import { TrackOrderProgressCard } from "../TrackOrderProgressCard";
import { useHTOrder } from "../useHTOrder";

export interface HTTrackOrderScreenProps extends ScreenProps {
  /**
   * Without a number the hook is still called with undefined; if no order results and nothing is
   * loading, NoOrder is shown.
   */
  orderNr?: string;
  /** Where the customer comes from, if that was no list of orders. */
  origin?: "checkout";
}

/** Follows an order from the shelves to the door. */
export const HTTrackOrderScreen: ScreenComponent = (props: HTTrackOrderScreenProps) => (
  <Tracking key={useOwner()?.id} {...props} />
);

function Tracking({ navigator, orderNr }: HTTrackOrderScreenProps) {
  const { orderDetails, trackOrderDetails, hasEnded, cancelOrder, ...rest } = useHTOrder(
    orderNr,
    true,
    navigator,
  );
  // Once per mount, and so again when the key changes with the customer.
  useEffect(HTZendeskChat.init, []);
  // An ended order has no map, even if its tracking data still holds places.
  const places = hasEnded ? [] : placesOf(trackOrderDetails);
  // An order that is already there wins over the loading flags, so reading it again doesn't
  // replace the screen with the loader. Without one, either of the two requests still running is
  // enough to show the loader.
  const renderOrder = () => {
    if (!orderDetails) {
      const isLoading = rest.isLoadingOrderDetails || rest.isLoadingTrackOrder;
      return isLoading ? <HTLoader /> : <NoOrder orderNr={orderNr} navigator={navigator} />;
    }
    // Gathered once so that the progress card and the info section get the same order and tracking
    // data.
    const shown = { order: orderDetails, trackOrder: trackOrderDetails, navigator };
    return (
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {places.length > 0 ? <DeliveryMap places={places} style={styles.map} /> : null}
        <View style={[styles.sheet, places.length === 0 && styles.alone]}>
          <TrackOrderProgressCard {...shown} cancelOrder={cancelOrder} />
          <HTTrackOrderVisualProgress status={trackOrderDetails?.status} />
          <HTComponentDivider />
          <HTOrderInfoSection {...shown} />
        </View>
      </ScrollView>
    );
  };
  return (
    <View style={styles.screen}>
      <HTTrackingHeader navigator={navigator} />
      <ChatLink orderNr={orderDetails?.orderRef} style={styles.chat} />
      <OfCustomer navigator={navigator}>{renderOrder()}</OfCustomer>
    </View>
  );
}

/**
 * On a screen 800 high the map takes 360, and the sheet's negative margin slides it over the map's
 * lower edge. Without a map, alone comes later in the style list and replaces that margin: with a
 * status bar of 24 the sheet starts at 80. The chat link's zIndex of 2 keeps it above the header's
 * 1.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.white },
  content: { flexGrow: 1, paddingBottom: "$safeAreaBottomSpacing + 16" },
  /** Over the header. */
  chat: {
    position: "absolute",
    top: `$statusBarHeight + ${HTSpacing.level3}`,
    end: HTSpacing.level6,
    zIndex: 2,
    minHeight: 44,
    paddingHorizontal: HTSpacing.level8,
    borderRadius: 22,
    backgroundColor: HTColors.white,
  },
  map: { height: "0.45 * $screenHeight" },
  sheet: {
    marginTop: -HTSpacing.level8,
    borderTopStartRadius: HTSpacing.level8,
    borderTopEndRadius: HTSpacing.level8,
    backgroundColor: HTColors.white,
  },
  /** Beneath the header. */
  alone: { marginTop: "$statusBarHeight + 56" },
});
