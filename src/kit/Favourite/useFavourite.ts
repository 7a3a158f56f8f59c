/*
 * Provides the press handler behind the heart. A press goes through the customer status check
 * first, and only then is it tracked and the product added or removed. An addition goes to the
 * default list; a removal is sent directly when one list holds the product, and otherwise the
 * customer chooses in the overlay. The lists are read from the store at the moment of use, because
 * signing in can change them between the press and the action.
 */
import { useState } from "react";
import { useStore } from "react-redux";
import { Analytics } from "../../analytics/Analytics";
import { Recommendation } from "../../analytics/Recommendation";
import { I18n } from "../../i18n/I18n";
import { getLinkConnections, withLinks } from "../../links/linkConnections";
import { showSnackBar } from "../../snackbar/showSnackBar";
import type { AppState } from "../../store/AppState";
import { ThemeManager } from "../../theme/ThemeManager";
import { WishlistActions } from "../../wishlist/WishlistActions";
import { ProductBoxHelper } from "../ProductBox/ProductBoxHelper";
import { ProductFlag } from "../ProductFlag";
import type { FavouriteProps } from "./FavouriteProps";
import { openWishlists } from "./openWishlists";

const { EVENTS } = Recommendation;

function trackToggle(isAddition: boolean, props: FavouriteProps): void {
  const { offerCode, skuConfig, flags, parentContext, price, salePrice, storeCode } = props;
  const event = {
    offerCode,
    skuConfig,
    eventLocation: parentContext?.plx,
    isDartex: ProductFlag.isDartex(flags),
    serviceMode: ProductBoxHelper.getServiceMode(flags),
  };
  // The chosen function is called without Analytics as its receiver, so neither of the two may
  // rely on this.
  const track = isAddition ? Analytics.trackAddToCart : Analytics.trackRemoveFromCart;
  track("savedcart", event, [{ skuConfig, price, salePrice, quantity: 1 }], storeCode);
  Recommendation.track(isAddition ? EVENTS.ADD_TO_SAVEDCART : EVENTS.REMOVE_FROM_SAVEDCART, event);
}

/** Saves a product and takes it out again, and tells while that is under way. */
export function useFavourite(props: FavouriteProps): { isLoading: boolean; press: () => void } {
  const { offerCode, skuConfig, sku, navigator, parentContext } = props;
  const store = useStore<AppState>();
  const [isLoading, setLoading] = useState(false);
  // Reading through getState gives current lists even to a callback from an older render, and a
  // wishlist change causes no redraw here.
  const listsNow = () => store.getState().wishlist;
  const holders = () => listsNow().wishlistItemsMap[skuConfig];

  const stop = () => setLoading(false);
  const product = { offerCode, skuConfig, sku };
  const canonicalUrl = parentContext?.canonicalUrl;
  // A missing code or URL leaves its key out altogether instead of sending undefined; the code "B"
  // gives wishlistCodes ["B"].
  const request = (code: string | undefined) => ({
    itemsList: [product],
    ...(code && { wishlistCodes: [code] }),
    ...(canonicalUrl && { canonicalUrl }),
  });
  const chooseLists = () =>
    openWishlists(navigator, product, parentContext?.plx || parentContext?.pageName, parentContext);

  const add = () => {
    setLoading(true);
    store.dispatch(
      WishlistActions.addItemToWishlist(
        request(listsNow().defaultWishlistCode),
        false,
        ({ wishlists }) => {
          stop();
          const wishlistName = wishlists?.[0]?.wishlistName ?? "";
          const message = I18n.t("wishlist_overlay_on_saved_title", { wishlistName });
          showSnackBar(message, ThemeManager.icons.whiteHeart, I18n.t("edit"), chooseLists);
        },
        stop,
      ),
    );
  };

  // A single code is removed directly. With ["B", "H"], others is ["H"], so the overlay opens and
  // neither loading nor a request starts.
  const remove = ([code, ...others]: readonly string[]) => {
    if (others.length > 0) {
      chooseLists();
      return;
    }
    setLoading(true);
    store.dispatch(
      WishlistActions.removeItemFromWishlist(
        request(code),
        false,
        ({ wishlists }) => {
          stop();
          // The name is found by the code that was sent; if the answer lacks that list, the
          // message gets an empty name.
          const { wishlistName = "" } = wishlists?.find(({ wishlistCode }) => wishlistCode === code) ?? {};
          const message = I18n.t("wishlist_overlay_on_removal_title", { wishlistName });
          showSnackBar(message, ThemeManager.icons.whiteHeartBroken);
        },
        stop,
      ),
    );
  };

  const press = () => {
    const wasHeld = Boolean(holders());
    const toggle = () => {
      const codes = holders();
      // Signing in may show that the product is saved already, which is what was wished for.
      if (Boolean(codes) !== wasHeld) return;
      trackToggle(!codes, props);
      if (codes) remove(codes);
      else add();
    };
    // The handler gets pass itself along with toggle, which lets it repeat the check. Both share
    // the wasHeld of the original press.
    const pass = () => getLinkConnections().customerStatusHandler(navigator, pass, toggle);
    withLinks(pass);
  };

  return { isLoading, press };
}
