/*
 * Turns the props of a cart line into three loading flags and the handlers behind its buttons.
 * Each handler goes through change, which raises a flag and dispatches a cart action carrying the
 * callback that lowers it again. Deleting and moving then send their tracking straight after the
 * dispatch, without waiting for the callback; setting a quantity sends none. The two deletions
 * share one flag, and so do the two moves.
 */
import { useState } from "react";
import { useStore } from "react-redux";
import type { UnknownAction } from "redux";
import { Analytics } from "../../analytics/Analytics";
import { Recommendation } from "../../analytics/Recommendation";
import { I18n } from "../../i18n/I18n";
import { openWishlists } from "../../kit/Favourite/openWishlists";
import { ProductBoxHelper } from "../../kit/ProductBox/ProductBoxHelper";
import { ProductFlag } from "../../kit/ProductFlag";
import { showSnackBar } from "../../snackbar/showSnackBar";
import type { AppState } from "../../store/AppState";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { WishlistActions } from "../../wishlist/WishlistActions";
import { CartActions, type OnDone } from "../CartActions";
import type { CartItemButtonsProps } from "./CartItemButtons";

const { ADD_TO_CART, ADD_TO_SAVEDCART, REMOVE_FROM_CART, REMOVE_FROM_SAVEDCART } = Recommendation.EVENTS;

/** The changes of one line. What the customer wants is reported at once, whatever comes of it. */
export function useCartItem(props: CartItemButtonsProps) {
  const { code, skuConfig = "", sku = "", dailyDeliverySlotGroupIx: slot, navigator } = props;
  const store = useStore<AppState>();
  const [isSetQuantityLoading, setQuantityLoading] = useState(false);
  const [isMoveItemLoading, setMoveLoading] = useState(false);
  const [isDeleteItemLoading, setDeleteLoading] = useState(false);

  const items = present(props.items);
  // A line can hold several items, and each goes into the tracking with its own price and
  // quantity.
  const itemsForTracking = items.map((item) => ({
    skuConfig: item.skuConfig,
    brand: item.brand,
    price: item.unitPrice,
    quantity: item.quantity,
  }));
  // The first item's flags stand for the whole line; without items they are undefined, and the
  // helpers below get that.
  const flags = items[0]?.flags;
  const product = { offerCode: code, skuConfig };
  const delivery = {
    isDartex: ProductFlag.isDartex(flags),
    serviceMode: ProductBoxHelper.getServiceMode(flags),
  };
  const eventLocation = "page_cart";

  /** Shows that a change is under way until its answer is there. */
  const change = (
    setLoading: (isLoading: boolean) => void,
    request: (onDone: OnDone) => UnknownAction,
    onDone?: OnDone,
  ) => {
    setLoading(true);
    // The flag comes down only in this callback, so the action must lead to a call of it on
    // failure too, or the button keeps loading.
    store.dispatch(
      request((isDone) => {
        onDone?.(isDone);
        setLoading(false);
      }),
    );
  };

  // The callback gets true or nothing; nothing means the move did not succeed, so no message
  // appears.
  const showSaved = (isDone?: true) => {
    if (!isDone) return;
    // Read from the store when the answer comes, not when the line was drawn. With no wishlists,
    // list is undefined and the text for a new user is shown.
    const [list] = store.getState().wishlist.wishlistsData;
    showSnackBar(
      list
        ? I18n.t("wishlist_overlay_on_saved_title", { wishlistName: list.wishlistName })
        : I18n.t("wishlist_new_user_add_item_text"),
      ThemeManager.icons.whiteHeart,
      I18n.t("edit"),
      () => openWishlists(navigator, { ...product, sku }, eventLocation, { pageName: eventLocation }),
    );
    // Comes after the message, which therefore names the list as it was known before this refresh.
    store.dispatch(WishlistActions.getWishlists());
  };

  return {
    isSetQuantityLoading,
    isMoveItemLoading,
    isDeleteItemLoading,
    // The slot goes along when the cart's own line is changed or deleted; the saved cart's actions
    // take none.
    setItemQuantity: (quantity: number) =>
      change(setQuantityLoading, (onDone) => CartActions.setCartItemQuantity(code, quantity, onDone, slot)),
    deleteCartItem: () => {
      change(setDeleteLoading, (onDone) => CartActions.deleteCartItem(code, onDone, slot));
      const event = { ...product, ...delivery };
      Analytics.trackRemoveFromCart("cart", event, itemsForTracking);
      Recommendation.track(REMOVE_FROM_CART, event);
    },
    deleteSavedCartItem: () => {
      change(setDeleteLoading, (onDone) => CartActions.deleteSavedCartItem(code, onDone));
      Analytics.trackRemoveFromCart("savedcart", product, itemsForTracking);
      Recommendation.track(REMOVE_FROM_SAVEDCART, product);
    },
    moveToSavedCart: () => {
      // The only change with a follow-up: showSaved runs before the loading flag is lowered.
      change(setMoveLoading, (onDone) => CartActions.moveCartItemToSavedCart(code, onDone), showSaved);
      const event = { ...product, ...delivery, eventLocation };
      Analytics.trackAddToCart("savedcart", event, itemsForTracking);
      Recommendation.track(ADD_TO_SAVEDCART, event);
    },
    moveToCart: () => {
      change(setMoveLoading, (onDone) => CartActions.moveSavedCartItemToCart(code, onDone));
      const event = { ...product, eventLocation };
      Analytics.trackAddToCart("cart", event, itemsForTracking);
      Recommendation.track(ADD_TO_CART, event);
    },
  };
}
