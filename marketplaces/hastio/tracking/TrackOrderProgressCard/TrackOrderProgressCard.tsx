/*
 * Draws the card that tells a customer how far an order has come. prepareModules picks the names
 * of the parts from the order and its tracking, and the `modules` table turns those names into
 * elements in the same order. Title and description come from getValuesByStatus, so their wording
 * follows the tracking status, while the review widget reads the order's adjustment requests.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { HTOrderData, HTTrackOrderData } from "../../orders/HTOrderData";
import { HTReviewChangesWidgetWithTimer } from "../../orders/HTReviewChangesWidgetWithTimer";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { getValuesByStatus } from "../../utils/getValuesByStatus";
import { prepareModules, type TrackingModule } from "../prepareModules";
import { Actions } from "./Actions";
import { DeliveryAssociate } from "./DeliveryAssociate";

export interface TrackOrderProgressCardProps {
  order: HTOrderData;
  trackOrder?: HTTrackOrderData;
  navigator: ScreenNavigator;
  /**
   * The card doesn't call this itself; it reaches Actions with the rest of the props.
   */
  cancelOrder: () => Promise<void>;
}

/**
 * The Record type makes a new TrackingModule name fail to compile until it has a renderer here.
 * These are called as plain functions during the card's render, not mounted as components, so a
 * hook used directly in one would change the card's hook order when the list of parts changes.
 */
const modules: Record<TrackingModule, (props: TrackOrderProgressCardProps) => ReactNode> = {
  header: ({ trackOrder }) => (
    <Text accessibilityRole="header" style={styles.title}>
      {getValuesByStatus(trackOrder?.status).titleText}
    </Text>
  ),
  orderStatusSubMsg: ({ trackOrder }) => (
    <View style={styles.line}>
      <Image source={Icons.clock()} style={styles.icon} />
      <Text style={styles.text}>{getValuesByStatus(trackOrder?.status).descriptionText}</Text>
    </View>
  ),
  dropshipBanner: () => (
    <View style={styles.dropship}>
      <Text style={styles.text}>{I18n.t("ht_tracking_dropship")}</Text>
    </View>
  ),
  reviewChanges: ({ order, navigator }) => (
    <HTReviewChangesWidgetWithTimer
      changesNr={order.adjustmentRequests?.length ?? 0}
      adjustments={order.adjustmentRequests}
      navigator={navigator}
      orderNumber={order.orderNr}
    />
  ),
  deliveryAssociate: ({ trackOrder }) => <DeliveryAssociate rider={trackOrder?.rider} />,
  actions: (props) => <Actions {...props} />,
};

/** How far an order is, in words, and what can be done about it now. */
export function TrackOrderProgressCard(props: TrackOrderProgressCardProps) {
  const names = prepareModules(props.order, props.trackOrder);
  // Without tracking, or with a status prepareModules doesn't know, the list is empty; returning
  // here avoids an empty padded box.
  if (names.length === 0) return null;
  return (
    <View style={styles.card}>
      {names.map((name) => (
        <View key={name}>{modules[name](props)}</View>
      ))}
    </View>
  );
}

/**
 * `flexShrink` lets a long description wrap beside the clock instead of running out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: HTSpacing.level5, padding: HTSpacing.level8 },
  title: { fontSize: HTFontSizes.level12, fontWeight: "bold", color: HTColors.fontPrimary },
  line: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: HTFontSizes.level7, color: HTColors.fontPrimary },
  dropship: {
    padding: HTSpacing.level5,
    borderStartWidth: 3,
    borderStartColor: HTColors.primary,
    backgroundColor: HTColors.dropShipOrangeBg,
  },
});
