/*
 * Draws a stepper for one line of the grocery cart and turns its presses into cart requests. A
 * press changes the count that `useStepper` keeps for the line; after the pause, `change` compares
 * the wanted quantity with the store and dispatches one action. Its answer comes back through
 * `finish`, which reports, tracks and sets whether the stepper stays open. The drawn count can
 * therefore run ahead of the quantity in the store, and a difference between them is normal while
 * a request is pending.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { GroceryCartActions, type OnGroceryCartDone } from "../../../marketplaces/daily/GroceryCartActions";
import type { GroceryCartItem } from "../../../marketplaces/daily/GroceryCartData";
import { groceryBasket } from "../../../marketplaces/daily/GroceryCartService";
import { GroceryAnalytics, type GroceryCartTrackingSource } from "../../analytics/GroceryAnalytics";
import { getItemUniqueIdentifier } from "../../basket/getItemUniqueIdentifier";
import { useOpenForAWhile } from "../../basket/useOpenForAWhile";
import { useStepper } from "../../basket/useStepper";
import { I18n } from "../../i18n/I18n";
import { showSnackBar } from "../../snackbar/showSnackBar";
import { useAppSelector } from "../../store/AppHooks";
import { appStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { Button, type ButtonProps } from "../Button";
import { HapticsButton } from "../HapticsButton";
import { Image, type ImageSource } from "../Image";
import { Loader } from "../Loader";
import type { ParentContext } from "../ProductBox/ParentContext";
import { Text } from "../Text";
import { styles } from "./styles";

/** How long presses are gathered before the server is asked. */
const PAUSE = 500;
/**
 * Milliseconds without a press before an opened stepper folds up again.
 */
const CLOSE_AFTER = 2000;
/**
 * Three of these make 111, the width assumed when none is given.
 */
const LARGEST_UNIT = 37;

export interface GroceryAddToCartProps {
  /** The offer; without one there is nothing to count. */
  pskuCode: string | undefined;
  /**
   * Together with `pskuCode` it makes out the line, so the same product at another level is
   * counted apart.
   */
  expiryLevel?: GroceryCartItem["expiryLevel"];
  /** Of a line that is a gift. */
  freebieText?: string | null;
  /**
   * The tile's own limit. The cart's `qtyMax` may be lower, and then that one holds.
   */
  itemMaxQuantity?: number;
  /**
   * Keeps the stepper open at any count, draws it black on white and leaves sold-out messages to
   * the cart.
   */
  isCartScreen?: boolean;
  /**
   * Open whenever the count is above 0; at 0 it offers a wide button with a title.
   */
  isReorderCarousel?: boolean;
  /** What it may take up. */
  totalWidth?: number;
  /**
   * This and the fields down to `parentContext` go to analytics only and change nothing on screen.
   */
  trackSource: GroceryCartTrackingSource;
  sku?: string;
  price?: number;
  dealPrice?: number | null;
  widgetCode?: string;
  parentContext?: ParentContext;
  /** Given what the line is known by, before a press counts. */
  onBeforeQuantityChange?: (line: string) => void;
}

/** How many of a product the grocery cart holds, with plus and minus. */
export function GroceryAddToCart(props: GroceryAddToCartProps) {
  // An empty code draws nothing either. The check stands outside `Stepper`, so that its hooks
  // never run conditionally, and passing the code again gives it the narrowed type.
  return props.pskuCode ? <Stepper {...props} pskuCode={props.pskuCode} /> : null;
}

const felt = {
  iosHapticsStyle: IOSHapticsStyles.IMPACT_LIGHT,
  androidHapticsStyle: AndroidHapticsStyles.CONFIRM,
};

/**
 * The side of one square; the open stepper is three of them wide. A width of 90 gives 30 in the
 * reorder carousel. Elsewhere the padding comes off both sides first, so with a padding of 6 it is
 * (90 - 12) / 3 = 26, and never above 37.
 */
const unitOf = ({ isReorderCarousel, totalWidth = 111 }: GroceryAddToCartProps) =>
  isReorderCarousel
    ? totalWidth / 3
    : Math.min(LARGEST_UNIT, (totalWidth - 2 * ThemeManager.metrics.productBoxImageInnerPadding()) / 3);

function Stepper(props: GroceryAddToCartProps & { pskuCode: string }) {
  const { pskuCode, expiryLevel, freebieText, isCartScreen, isReorderCarousel } = props;
  // The key into `itemsMap` and for the stepper's count, such as "P1-2" for code P1 at level 2.
  const line = getItemUniqueIdentifier(pskuCode, expiryLevel, freebieText);
  // A line that is not in the cart counts as 0.
  const quantity = useAppSelector(({ groceryCart }) => groceryCart.cartData.itemsMap[line]?.qty ?? 0);
  // Undefined while the cart has no such line or sets no limit; then only the tile's limit holds.
  const lineMost = useAppSelector(({ groceryCart }) => groceryCart.cartData.itemsMap[line]?.qtyMax);
  const { isOpen, open, close, closeSoon } = useOpenForAWhile(CLOSE_AFTER);

  // Remembers the last quantity, so that neither the first drawing nor a new `close` folds the
  // stepper, but only a real change in the cart.
  const drawnQuantity = useRef(quantity);
  useEffect(() => {
    if (drawnQuantity.current !== quantity) close();
    drawnQuantity.current = quantity;
  }, [quantity, close]);

  // Reads the store when the request is made, not when the tile was drawn: the pause lies between,
  // and the tile may be gone by then.
  const change = (wanted: number, onEnd: () => void) => {
    const { itemsMap, cartCode } = appStore.getState()?.groceryCart.cartData ?? {};
    // Has to be read before the dispatch, because the answer changes the store and the difference
    // for analytics would be lost.
    const before = itemsMap?.[line]?.qty ?? 0;
    const finish: OnGroceryCartDone = (isDone, cart) => {
      const now = appStore.getState()?.groceryCart.cartData.itemsMap[line]?.qty ?? 0;
      // It has sold out meanwhile. The cart itself has its news above its lines.
      if (now < wanted && cart?.message && !isCartScreen) showSnackBar(cart.message);
      // The difference is signed: from 2 to 0 tracks -2. A failed request tracks nothing.
      if (isDone) track(props, wanted - before, cartCode);
      // `take` has already closed the stepper for the last one, so a refused removal opens it
      // again to show what is still there.
      if (wanted > 0) closeSoon();
      else if (!isDone) open();
      onEnd();
    };
    const item = { pskuCode, expiryLevel };
    // 0 removes the line, a line that was not there is added, and any other gets its new total.
    // From 2 to 3 therefore sends 3, not 1.
    appStore.dispatch(
      wanted === 0
        ? GroceryCartActions.removeFromCart(item, finish)
        : before === 0
          ? GroceryCartActions.addToCart({ ...item, qty: wanted }, finish)
          : GroceryCartActions.setItemQty({ ...item, qty: wanted }, finish),
    );
  };
  // Of what has sold out there may be none, and the server says so to who asks for one.
  const most = Math.max(
    1,
    Math.min(props.itemMaxQuantity ?? Number.POSITIVE_INFINITY, lineMost ?? Number.POSITIVE_INFINITY),
  );
  // `count` includes presses that are not sent yet, while `quantity` is what the cart has
  // confirmed.
  const stepper = useStepper({ basket: groceryBasket, line, quantity, most, pause: PAUSE, change });
  const { count, isFull, isLast } = stepper;
  // Once the last one is taken out, nothing but the server's answer is waited for.
  const isLoading = stepper.isBusy || (count === 0 && quantity > 0);

  // Being open means nothing at 0 outside the cart: the add button is shown then.
  const isExpanded = isCartScreen || (count > 0 && (isReorderCarousel || isOpen));
  const add = () => {
    props.onBeforeQuantityChange?.(line);
    open();
    stepper.add();
  };
  // Stays open from 2 to 1. From 1 to 0 it closes, so the add button appears with its loader.
  const take = () => {
    props.onBeforeQuantityChange?.(line);
    if (count > 1) open();
    else close();
    stepper.take();
  };
  // Only looking folds up again by itself. The callback is told here too, though no quantity
  // changes.
  const expand = () => {
    props.onBeforeQuantityChange?.(line);
    open();
    closeSoon();
  };

  const unit = unitOf(props);
  // Leaves a margin in small squares: a side of 15 gets an icon of 13, and from 18 on it is 16.
  const iconSize = Math.min(16, unit - 2);
  const square = { width: unit, minWidth: unit, height: unit };
  const { icons, colors } = ThemeManager;
  const textScale = ThemeManager.metrics.textScale();
  // Later styles win, so black replaces the white of `count` in the cart.
  const text = [styles.count, isReorderCarousel && { fontSize: 0.55 * unit }, isCartScreen && styles.black];

  // A gift shows its count without buttons. This return has to stay below the hooks, which must
  // run in the same order on every drawing.
  if (freebieText) {
    return (
      <View style={[styles.box, square]}>
        <Text style={[text, styles.black]}>{count}</Text>
      </View>
    );
  }

  // One form for minus, bin and plus. A disabled one is dimmed and gives no haptic feedback.
  const side = (label: string, icon: ImageSource, isDisabled: boolean, onPress: () => void) => (
    <HapticsButton
      {...felt}
      accessibilityLabel={I18n.t(label)}
      onPress={onPress}
      disabled={isDisabled}
      style={[styles.button, square]}
    >
      <Image
        source={icon}
        style={[
          { width: iconSize, height: iconSize },
          isCartScreen ? styles.blackIcon : styles.whiteIcon,
          isDisabled && styles.dimmed,
        ]}
      />
    </HapticsButton>
  );

  if (isExpanded) {
    const bin = isCartScreen ? icons.groceryTrashBinBlack() : icons.groceryTrashBinWhite();
    return (
      // A press beside the buttons is not meant for the product beneath.
      <View style={[styles.open, isCartScreen && styles.white]} onStartShouldSetResponder={() => true}>
        {side(
          isLast ? "cart_quantity_remove" : "quantity_less",
          isLast ? bin : icons.minusTicker(),
          isLoading,
          take,
        )}
        <View style={[styles.middle, square]}>
          {isLoading ? (
            <Loader size={15} color={isCartScreen ? colors.blackColor() : colors.whiteColor()} />
          ) : (
            <Text accessibilityLiveRegion="polite" style={text}>
              {count}
            </Text>
          )}
        </View>
        {side("quantity_more", icons.plusTicker(), isLoading || isFull, add)}
      </View>
    );
  }

  // Folded up: the first press only opens the stepper and changes no quantity.
  if (count > 0) {
    return (
      <Button
        accessibilityLabel={I18n.t("cart_quantity_open", { count })}
        onPress={expand}
        disabled={isLoading}
        style={[styles.button, styles.filled, square]}
      >
        <Text style={text}>{count}</Text>
      </Button>
    );
  }

  // Shared by both add buttons. The loader also shows while the last one is being taken out, when
  // the count is already 0.
  const renderLoader: ButtonProps["renderLoader"] = () => <Loader size={15} color={colors.accentColor()} />;
  const adding = { ...felt, onPress: add, isLoading, renderLoader };
  // The wide button takes three units, as much as the open stepper, so the width stays the same
  // when one replaces the other.
  return isReorderCarousel ? (
    <HapticsButton
      {...adding}
      title={I18n.t("add")}
      accessibilityLabel={I18n.t("add_to_cart")}
      style={[styles.button, styles.wideAdd, { width: 3 * unit, height: unit }]}
      textStyle={[
        styles.addText,
        // It grows with the customer's text size for as long as it fits.
        { fontSize: Math.min(13, (0.75 * unit) / textScale), lineHeight: (unit - 2) / textScale },
      ]}
    />
  ) : (
    <HapticsButton
      {...adding}
      accessibilityLabel={I18n.t("add_to_cart")}
      style={[styles.button, styles.add, square]}
    >
      <Image source={icons.plusTicker()} style={[styles.icon, styles.accentIcon]} />
    </HapticsButton>
  );
}

/**
 * The sign of `qty` tells adding from removing: -2 is sent as it is, with `isAddition` false.
 * `cartCode` is the one from before the request.
 */
function track(props: GroceryAddToCartProps, qty: number, cartCode: string | undefined): void {
  const { pskuCode, sku, price, dealPrice, trackSource, widgetCode, parentContext } = props;
  GroceryAnalytics.trackItemCartActivity({
    isAddition: qty > 0,
    qty,
    sku,
    psku: pskuCode,
    price,
    dealPrice,
    source: trackSource,
    curl: parentContext?.canonicalUrl,
    hid: parentContext?.previousHitId,
    cartCode,
    widgetId: widgetCode,
    visiblePskuCode: parentContext?.visiblePskuCode,
  });
}
