/*
 * Offers the actions for a whole wishlist: editing, sharing, making it the default, emptying and
 * deleting. All but editing dispatch an action from here and share one loading flag, which both
 * success and failure must clear. Sharing leaves the sheet open, emptying closes it, and a new
 * default or a deletion also tells the caller. Editing hands over to the create and update modal.
 */
import { useState } from "react";
import { Alert } from "react-native";
import { useStore } from "react-redux";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { useSheet } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import type { AppState } from "../../store/AppState";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { accessOf, isPublic } from "../access";
import { OptionsSheet } from "../OptionsSheet";
import { WishlistActions } from "../WishlistActions";
import type { WishlistEntry } from "../WishlistService";

export interface WishlistManageOptionsScreenProps extends ScreenProps {
  /** As it was when the sheet opened. */
  wishlistData?: WishlistEntry;
  wishlistIndex: number;
  /** The list was deleted, or became the default one. */
  onWishlistActionCompletion?: () => void;
}

/** What can be done with a whole list. */
export function WishlistManageOptionsScreen(props: WishlistManageOptionsScreenProps) {
  const { navigator, wishlistData, onWishlistActionCompletion } = props;
  // The defaults let the hooks and labels below work even when no list was passed in.
  const { wishlistCode = "", wishlistName = "", isDefault = false } = wishlistData ?? {};
  const items = present(wishlistData?.items);
  const store = useStore<AppState>();
  const { sheet, close, leaveFor } = useSheet();
  const [isLoading, setLoading] = useState(false);
  // Starts from the list as passed in and then follows the switch in this sheet; a later change of
  // the prop doesn't reset it.
  const [isShared, setShared] = useState(isPublic(wishlistData));
  const { icons } = ThemeManager;

  const stop = () => setLoading(false);
  // Success path for deleting and for making default. The caller is told before the sheet closes.
  const finish = () => {
    stop();
    onWishlistActionCompletion?.();
    close();
  };

  // Flips the switch at once, without waiting for the answer. From private, isWanted is true and
  // the switch shows on; if the update fails, it goes back to off. The name and the default flag
  // are sent along unchanged.
  const share = () => {
    const isWanted = !isShared;
    AnalyticsZAT.track("wishlist_share", { wishlist_id: wishlistCode, public_sharing: isWanted });
    setLoading(true);
    setShared(isWanted);
    const data = { name: wishlistName, isDefault, accessLevel: accessOf(isWanted) };
    store.dispatch(
      WishlistActions.updateWishlist(wishlistCode, data, stop, () => {
        stop();
        setShared(!isWanted);
      }),
    );
  };
  // Takes the access level from isShared, not from wishlistData, so that a switch flipped earlier
  // in this sheet isn't undone.
  const makeDefault = () => {
    setLoading(true);
    const data = { name: wishlistName, isDefault: true, accessLevel: accessOf(isShared) };
    store.dispatch(WishlistActions.updateWishlist(wishlistCode, data, finish, stop));
  };
  // Closes the sheet on success without calling onWishlistActionCompletion, which is kept for a
  // deletion or a new default.
  const empty = () => {
    setLoading(true);
    const done = () => {
      stop();
      close();
    };
    store.dispatch(WishlistActions.emptyWishlist(wishlistCode, done, stop));
  };
  // Reached only through the confirmation in askToRemove.
  const remove = () => {
    setLoading(true);
    const done = () => {
      // Tracked only once the deletion has succeeded. The number of products dates from when the
      // sheet was opened, but the number of lists is read from the store at this moment.
      AnalyticsZAT.track("wishlist_deleted", {
        wishlist_id: wishlistCode,
        wishlist_sku_num: items.length,
        total_wishlist_num: store.getState().wishlist.wishlistsData.length,
      });
      finish();
    };
    store.dispatch(WishlistActions.deleteWishlist(wishlistCode, done, stop));
  };
  // Cancel has no handler and just closes the alert, leaving the sheet as it was.
  const askToRemove = () =>
    Alert.alert("", I18n.t("delete_wishlist_confirmation"), [
      { text: I18n.t("alert_cancel"), style: "cancel" },
      { text: I18n.t("alert_ok"), onPress: remove },
    ]);
  // The whole entry goes along with the code, because the modal falls back on it when the store
  // has no list with that code.
  const rename = () =>
    leaveFor(
      () =>
        void navigator.showModal({
          screen: "zarn.WishlistCreateUpdateScreen",
          passProps: { isEditing: true, wishlistCode, wishlistData },
        }),
    );

  // An option whose condition fails becomes false in place of an entry. The default list can't be
  // made default again or deleted, and an empty one can't be emptied, so a default list with no
  // products offers just edit and share.
  return (
    <OptionsSheet
      {...sheet}
      navigator={navigator}
      accessibilityLabel={wishlistName}
      isLoading={isLoading}
      options={[
        { icon: icons.editWishlist(), label: I18n.t("edit"), onPress: rename },
        { icon: icons.shareDetails(), label: I18n.t("share_wishlist"), isOn: isShared, onPress: share },
        !isDefault && {
          icon: icons.tickInsideCircle(),
          label: I18n.t("make_default_wishlist"),
          onPress: makeDefault,
        },
        items.length > 0 && {
          icon: icons.emptyWishList(),
          label: I18n.t("empty_wishlist"),
          onPress: empty,
        },
        !isDefault && {
          icon: icons.wishlistDelete(),
          label: I18n.t("delete"),
          isDestructive: true,
          onPress: askToRemove,
        },
      ]}
    />
  );
}
