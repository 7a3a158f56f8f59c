/*
 * Draws facts about an order as rows, each with an icon, a bold title and a text below it. The two
 * exported components only choose what to show and leave the layout to `OrderFact`, so a change
 * there is seen in both.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTOrderData, HTTrackOrderData } from "../orders/HTOrderData";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { getPaymentMethodTextAndIcon } from "../utils/paymentMethod";

/**
 * Without a `text` the row still stands, with its title over an empty line. A long text is cut
 * after its second line.
 */
const OrderFact = ({ icon, title, text }: { icon: ImageSource; title: string; text?: string }) => (
  <View style={styles.row}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * The address comes with the tracking details and not with the order, so it can be missing at
 * first; the row then fills in once they arrive.
 */
export const HTDeliveryAddress = ({ trackOrderDetails }: { trackOrderDetails?: HTTrackOrderData }) => (
  <OrderFact
    icon={Icons.locationPin()}
    title={I18n.t("ht_order_details_delivery_address")}
    text={trackOrderDetails?.address?.description}
  />
);

export const HTPaymentMethodViewOnly = ({ order }: { order: HTOrderData }) => {
  // Text and icon come from a single call, so they can't disagree about the method.
  const { text, icon } = getPaymentMethodTextAndIcon(order);
  return <OrderFact icon={icon} title={I18n.t("ht_order_details_payment_method")} text={text} />;
};

/**
 * `flex: 1` on `texts` gives them the width that the icon leaves, so a long address wraps there
 * and doesn't run out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level6,
    paddingHorizontal: HTSpacing.level8,
    paddingVertical: HTSpacing.level6,
  },
  icon: { width: 28, height: 24 },
  texts: { flex: 1, alignItems: "flex-start", gap: HTSpacing.level1 },
  title: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  text: { fontSize: HTFontSizes.level7, color: HTColors.fontSecondary },
});
