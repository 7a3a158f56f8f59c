/*
 * Draws a bundle as a framed card: a header with the number of items, the saving and the price,
 * then the cart buttons if wanted, then the members as order items. The prices are turned into
 * numbers first, as the saving is worked out here and not taken from the data. The buttons act on
 * the bundle as a whole through its code, while the members are shown without buttons of their
 * own. It is memoized, so it draws again for its props only when one of them is a different value
 * or object.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ProductFlag } from "../../kit/ProductFlag";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderItem } from "../../orders/OrderItem";
import type { CustomerState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import type { CartItemData } from "../CartData";
import { CartItemButtons } from "../CartItemButtons";

export interface BundleItemProps {
  bundle: CartItemData;
  navigator: ScreenNavigator;
  isClickable?: boolean;
  /**
   * Reaches the buttons, and also hides the quantity of each member.
   */
  isSavedCart?: boolean;
  customerStatus?: CustomerState;
  /**
   * Without it there are no buttons, and the customer's status, the parent context and the
   * quantity limits have no effect.
   */
  showCartButtons?: boolean;
  showDeliveryTime?: boolean;
  /** Outside the cart. */
  showSeller?: boolean;
  /**
   * Handed on to the cart buttons alone.
   */
  parentContext?: ParentContext;
  style?: StyleProp<ViewStyle>;
}

/** Offers that are sold together, as one line with one price. */
export const BundleItem = memo(function BundleItem(props: BundleItemProps) {
  const { bundle, navigator, isClickable, isSavedCart, showCartButtons, showDeliveryTime } = props;
  // The limit of the group wins over the bundle's own. A group limit that comes to 0 counts as
  // none, so the buttons then get quantityMax.
  const { bundleCode = "", unitPrice, originalPrice, quantityMaxGroup, quantityMax } = bundle;
  // Prices may come as texts such as "1,080.00", which can't be subtracted reliably as they are.
  const price = toAmount(unitPrice);
  // "1,100.00" and "1,080.00" save 20. Without an original price the price stands in for it, which
  // makes 0; without a price there is no saving to work out, and it stays undefined.
  const saving = price === undefined ? undefined : (toAmount(originalPrice) ?? price) - price;
  // Used for the count in the title, for the buttons and for the list, so that the three agree on
  // which items there are.
  const members = present(bundle.items);
  return (
    <View style={[styles.frame, props.style]}>
      <View style={styles.header}>
        <View style={styles.names}>
          <Text style={styles.title}>
            {I18n.t("bundle_cart")}
            <Text style={styles.count}> ({I18n.t("bundle_items", { count: members.length })})</Text>
          </Text>
          <Text style={styles.savings}>
            {I18n.t("bundle_savings")} <Price price={saving} style={styles.saving} />
          </Text>
        </View>
        <View style={styles.prices}>
          <Price price={price} style={styles.price} />
          {ProductFlag.isPrepaid(bundle.flags) ? (
            <Image source={ThemeManager.images.prepaid()} resizeMode="contain" style={styles.prepaid} />
          ) : null}
        </View>
      </View>
      {showCartButtons ? (
        <CartItemButtons
          code={bundleCode}
          items={members}
          quantity={bundle.quantity}
          quantityMax={amountOf(quantityMaxGroup) || quantityMax}
          isSavedCart={isSavedCart}
          customerStatus={props.customerStatus}
          dailyItemStatus={bundle.status}
          dailyDeliverySlotGroupIx={bundle.deliverySlotGroupIx}
          navigator={navigator}
          parentContext={props.parentContext}
          style={styles.buttons}
        />
      ) : null}
      <View style={styles.members}>
        <Text style={styles.note}>{I18n.t("bundle_shipment_note")}</Text>
        {members.map((member, index) => (
          <OrderItem
            key={member.offerCode ?? index}
            item={member}
            navigator={navigator}
            isClickable={isClickable}
            showDeliveryTime={showDeliveryTime}
            showQuantity={!isSavedCart}
            showSeller={props.showSeller === true}
            showReturnability
            showFreebieTag
          />
        ))}
      </View>
    </View>
  );
});

/**
 * The frame hides its overflow because the white background of the members would otherwise cover
 * its rounded corners at the bottom.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: 10,
    marginHorizontal: 7,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: "$greenColor",
    backgroundColor: "$lightGrayColor",
    overflow: "hidden",
  },
  header: { flexDirection: "row", padding: 10, gap: 10 },
  names: { flex: 1 },
  title: { fontSize: 14, fontWeight: "bold" },
  count: { fontSize: 12, fontWeight: "normal" },
  savings: { marginTop: 3, fontSize: 10 },
  saving: { fontSize: 10, fontWeight: "bold" },
  prices: { alignItems: "flex-end" },
  price: { fontWeight: "bold" },
  prepaid: { width: 40, height: 16, marginTop: 4 },
  buttons: { paddingHorizontal: 10, paddingVertical: 6, borderTopWidth: 2, borderColor: "$borderColor" },
  members: { backgroundColor: "$whiteColor" },
  note: { paddingTop: 10, paddingHorizontal: 12, fontSize: 12, fontWeight: "bold", color: "$accentColor" },
});
