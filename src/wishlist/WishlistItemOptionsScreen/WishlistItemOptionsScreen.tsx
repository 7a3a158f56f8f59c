/*
 * Offers copying, moving and removing for a single product of a wishlist. Copying and moving hand
 * over to another overlay through leaveFor, while removing is dispatched from here and keeps the
 * sheet open until it succeeds. What useSheet returns as sheet is spread into OptionsSheet, and
 * close and leaveFor act on that same sheet.
 */
import { useState } from "react";
import { I18n } from "../../i18n/I18n";
import { useSheet } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { OptionsSheet } from "../OptionsSheet";
import { WishlistActions } from "../WishlistActions";
import type { WishlistItemRef } from "../WishlistService";

export interface WishlistItemOptionsScreenProps extends ScreenProps {
  /** The list in which the product is shown. */
  wishlistCode: string;
  /**
   * Passed on unchanged, to the list chooser or into the remove request.
   */
  wishlistItem: WishlistItemRef;
}

/** What can be done with one product of a list. */
export function WishlistItemOptionsScreen(props: WishlistItemOptionsScreenProps) {
  const { navigator, wishlistCode, wishlistItem } = props;
  const dispatch = useAppDispatch();
  const { sheet, close, leaveFor } = useSheet();
  // True only while a removal is under way; the other two options never set it.
  const [isLoading, setLoading] = useState(false);
  const { icons } = ThemeManager;

  // Copy and move open the same chooser and differ only in isMoving. The current list's code goes
  // along in both cases.
  const chooseLists = (isMoving: boolean) =>
    leaveFor(
      () =>
        void navigator.showOverlay({
          screen: "zarn.WishlistSelectOverlayScreen",
          passProps: { wishlistItem, currentWishlistCode: wishlistCode, isMoving },
        }),
    );
  // Success ends the loading state and closes the sheet. Failure only ends the loading state, so
  // the customer can try again.
  const remove = () => {
    setLoading(true);
    const stop = () => setLoading(false);
    const done = () => {
      stop();
      close();
    };
    // Names just the list being shown, so the request doesn't touch the product's place in other
    // lists.
    const data = { itemsList: [wishlistItem], wishlistCodes: [wishlistCode] };
    dispatch(WishlistActions.removeItemFromWishlist(data, false, done, stop));
  };

  return (
    <OptionsSheet
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("more_options")}
      isLoading={isLoading}
      options={[
        { icon: icons.plus(), label: I18n.t("wishlist_copy_title"), onPress: () => chooseLists(false) },
        {
          icon: icons.moveToWishlist(),
          label: I18n.t("wishlist_move_title"),
          onPress: () => chooseLists(true),
        },
        {
          icon: icons.wishlistDelete(),
          label: I18n.t("wishlist_remove_item"),
          isDestructive: true,
          onPress: remove,
        },
      ]}
    />
  );
}
