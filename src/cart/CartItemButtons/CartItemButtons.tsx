/*
 * Offers the actions for a line, as one of two sets: a saved line can be moved to the cart or
 * removed, and a line in the cart can change its quantity, be removed or, in some cases, be saved.
 * The actions and their loading flags come from useCartItem, so each button shows its own
 * progress. Kept here are only whether the quantity selector is open, the tracking of touches on
 * it, and the differences between the shops.
 */
import { useState } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { QuantitySelector } from "../../kit/QuantitySelector";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import type { CartItemData } from "../CartData";
import { dailyStyles, styles } from "./styles";
import { useCartItem } from "./useCartItem";

export interface CartItemButtonsProps {
  /** The line's offer or bundle, which every change goes by. */
  code: string;
  /** The line itself, or what is in the bundle. */
  items?: readonly CartItemData[];
  skuConfig?: string;
  sku?: string;
  quantity?: number;
  quantityMin?: number;
  /**
   * Missing or zero counts as 1, so without a bound the selector offers no more than one piece.
   */
  quantityMax?: number;
  isSavedCart?: boolean;
  customerStatus?: CustomerState;
  dailyItemStatus?: string;
  /**
   * Isn't read in this component; it reaches useCartItem, which is given the props as a whole.
   */
  dailyDeliverySlotGroupIx?: number;
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  style?: StyleProp<ViewStyle>;
}

/**
 * The given strength applies on iOS only; Android gets the same confirming feedback for every
 * button.
 */
const press = (ios: string) => (Platform.OS === "ios" ? ios : AndroidHapticsStyles.CONFIRM);

/** Changes the quantity of a line, removes it, or keeps it for later. */
export function CartItemButtons(props: CartItemButtonsProps) {
  const { isSavedCart, customerStatus, parentContext, style } = props;
  // Uses || and not ??, so that a quantity of 0 is shown as 1, too.
  const quantity = props.quantity || 1;
  const quantityMax = props.quantityMax || 1;
  const [isQuantityCollapsed, setQuantityCollapsed] = useState(true);
  // Called before the branch for saved lines, since hooks must run in the same order for both
  // kinds. It gets the raw props, without the fallbacks to 1 from above.
  const line = useCartItem(props);
  const { icons } = ThemeManager;
  const isDaily = Marketplace.isDaily();

  // Saved lines end here: they have no quantity to choose, no haptics and no check of the
  // customer's status.
  if (isSavedCart) {
    return (
      <View style={[styles.row, style]}>
        <LineButton
          title={I18n.t("move_to_cart")}
          icon={icons.moveToCart()}
          isLoading={line.isMoveItemLoading}
          onPress={line.moveToCart}
        />
        <LineButton
          title={I18n.t("remove")}
          icon={icons.trash()}
          isLoading={line.isDeleteItemLoading}
          onPress={line.deleteSavedCartItem}
        />
      </View>
    );
  }

  // Runs on opening and on closing, so both are tracked as the same click.
  const toggleQuantitySelector = () => {
    if (Marketplace.isZarn()) AnalyticsZAT.track("qty_click", { plx: parentContext?.plx });
    setQuantityCollapsed(!isQuantityCollapsed);
  };
  // Closes the selector right away and doesn't wait for the answer; meanwhile the quantity button
  // shows the loading state. With 4 in the cart and 5 chosen, it goes on reading 4 until the
  // parent passes the new quantity.
  const setItemQuantity = (wanted: number) => {
    if (Marketplace.isZarn()) AnalyticsZAT.track("qty_option", { plx: parentContext?.plx, items: wanted });
    setQuantityCollapsed(true);
    line.setItemQuantity(wanted);
  };
  // A reserved item in the daily shop keeps its quantity, so that button is disabled. Removing it
  // stays possible.
  const isReserved = isDaily && props.dailyItemStatus === "reserved";
  const look = isDaily ? dailyStyles : styles;
  // The wishlist button needs a signed-in customer and is never there in the daily shop. Haptics
  // are on in the main shop only. The selector is always mounted and is told through isCollapsed
  // whether to show its numbers.
  return (
    <View style={style}>
      <View style={styles.row}>
        <Button
          title={String(quantity)}
          accessibilityLabel={I18n.t("cart_quantity_open", { count: quantity })}
          accessibilityState={{ expanded: !isQuantityCollapsed }}
          onPress={toggleQuantitySelector}
          isLoading={line.isSetQuantityLoading}
          disabled={isReserved}
          renderAfter={() => (
            <View style={look.arrowPlace}>
              <Image
                source={isDaily ? icons.dailyCartItemArrowDown() : icons.arrowDown()}
                style={[look.arrow, !isQuantityCollapsed && styles.flipped]}
              />
            </View>
          )}
          style={[look.quantity, !isQuantityCollapsed && look.openQuantity, isReserved && styles.reserved]}
          textStyle={look.quantityText}
        />
        <View style={styles.others}>
          <HapticsView hapticsStyle={press(IOSHapticsStyles.IMPACT_MEDIUM)} disabled={!Marketplace.isZarn()}>
            <LineButton
              title={I18n.t("remove")}
              icon={isDaily ? undefined : icons.trash()}
              isLoading={line.isDeleteItemLoading}
              onPress={line.deleteCartItem}
            />
          </HapticsView>
          {customerStatus === CustomerState.SIGNED_IN && !isDaily ? (
            <HapticsView hapticsStyle={press(IOSHapticsStyles.IMPACT_LIGHT)} disabled={!Marketplace.isZarn()}>
              <LineButton
                title={I18n.t("move_to_wishlist")}
                icon={icons.moveToWishlist()}
                isLoading={line.isMoveItemLoading}
                onPress={line.moveToSavedCart}
              />
            </HapticsView>
          ) : null}
        </View>
      </View>
      <QuantitySelector
        quantity={quantity}
        quantityMin={props.quantityMin}
        quantityMax={quantityMax}
        isCollapsed={isQuantityCollapsed}
        onSelectQuantity={setItemQuantity}
      />
    </View>
  );
}

interface LineButtonProps {
  title: string;
  /**
   * Borrows the type of one icon to stand for all of them. It is undefined for the remove button
   * of the daily shop, which shows its title alone.
   */
  icon: ReturnType<typeof ThemeManager.icons.trash> | undefined;
  isLoading: boolean;
  onPress: () => void;
}

/**
 * Takes out the icon, which Button gets as a render function, and hands on the other props as they
 * are. Without an icon nothing is drawn before the title.
 */
const LineButton = ({ icon, ...button }: LineButtonProps) => (
  <Button
    {...button}
    renderBefore={() => (icon ? <Image source={icon} style={styles.icon} /> : null)}
    style={styles.button}
    textStyle={styles.text}
  />
);
