/*
 * Lets the customer tick which wishlists hold a product, and saves the whole choice in one action.
 * The lists, their loading state and the present holders come from the store, while the ticks are
 * local and reach the store only through save. Removing from all lists ignores the ticks and works
 * from the stored holders. Saving and removing both end in finish, which shows a message and
 * closes the sheet; creating a list or going to the wishlists leaves through leaveFor instead.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { openWishlists } from "../../kit/Favourite";
import { FeedbackView } from "../../kit/FeedbackView";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import type { ParentContext } from "../../kit/ProductBox";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenProps } from "../../navigation/screens";
import { showSnackBar } from "../../snackbar/showSnackBar";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ticksOf, toggleTick } from "../ticks";
import { WishlistActions } from "../WishlistActions";
import { WishlistChoice } from "../WishlistChoice";
import type { WishlistItemRef } from "../WishlistService";

/**
 * The product's codes are props of their own here, not one nested object; they are gathered into
 * product below.
 */
export interface WishlistManageScreenProps extends ScreenProps, WishlistItemRef {
  /**
   * Where the product was shown. It serves the analytics, the canonical address and the screens
   * opened from here.
   */
  parentContext?: ParentContext;
}

/** Which of the customer's lists hold a product. */
export function WishlistManageScreen(props: WishlistManageScreenProps) {
  const { navigator, offerCode, sku, skuConfig, parentContext } = props;
  const { screenState, message, wishlistsData: lists } = useAppSelector(({ wishlist }) => wishlist);
  // Codes of the lists that hold the product, looked up by skuConfig alone. There may be no entry.
  const holders = useAppSelector(({ wishlist }) => wishlist.wishlistItemsMap[skuConfig]);
  const dispatch = useAppDispatch();
  const { sheet, close, leaveFor } = useSheet();
  // Worked out from the holders on the first render only, so later changes in the store don't
  // overwrite what the customer has ticked.
  const [ticks, setTicks] = useState(() => ticksOf(holders));
  const { ticked, unticked } = ticks;
  // While an action is reloading the lists, the sheet can't be closed and the remove button is
  // disabled.
  const isBusy = screenState === ScreenState.RELOADING;
  const product = { offerCode, skuConfig, sku };
  const { plx = "", pageName = "", canonicalUrl } = parentContext ?? {};

  const load = () => dispatch(WishlistActions.getWishlists());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the sheet opens
  useEffect(() => {
    // Taken before any loading, so the tracked ids are those already in the store: lists A and B
    // are sent as "A,B".
    const codes = lists.map(({ wishlistCode }) => wishlistCode);
    AnalyticsZAT.track("wishlist_master_page", { wishlist_ids: codes.join(",") });
    // Fetches only if the lists are still in their initial state; lists that are loaded or loading
    // aren't asked for again.
    if (screenState === ScreenState.DEFAULT) load();
  }, []);

  // The new ticks are kept in next because the ticks of this render don't change after setTicks;
  // reading them here would miss the press.
  const press = (code: string) => {
    const next = toggleTick(ticks, code);
    setTicks(next);
    // Only ticking is tracked, not unticking, and the event carries all the ticked codes, not just
    // the new one.
    if (next.ticked.includes(code)) {
      AnalyticsZAT.track("wishlist_master_page_add_item", { wishlist_ids: next.ticked.join(",") });
    }
  };

  // isSaved says whether the product is still in some list, and only then does the message get the
  // edit label. The edit handler captures the product and its context, because the sheet is closed
  // right after the message is shown.
  const finish = (isSaved: boolean) => {
    const edit = () => openWishlists(navigator, product, plx, parentContext);
    const { whiteHeart } = ThemeManager.icons;
    showSnackBar(I18n.t("wishlist_edit_done_message"), whiteHeart, isSaved ? I18n.t("edit") : "", edit);
    close();
  };
  const save = () => {
    // With no code on either side there is nothing to send, so the sheet closes without a message.
    if (ticked.length === 0 && unticked.length === 0) {
      close();
      return;
    }
    // One move covers both directions: with A and C ticked and B unticked, the destinations are A
    // and C and the source is B. If nothing is left ticked, finish gets false.
    const data = { itemsList: [product], destWishlistCodes: ticked, sourceWishlistCodes: unticked };
    dispatch(WishlistActions.moveToWishlists(data, true, () => finish(ticked.length > 0)));
  };
  // Uses the stored holders, so a tick that hasn't been saved makes no difference. With no entry
  // for the product it does nothing, and the sheet stays open.
  const removeFromAll = () => {
    if (!holders) return;
    const data = { itemsList: [product], wishlistCodes: holders, ...(canonicalUrl && { canonicalUrl }) };
    dispatch(WishlistActions.removeItemFromWishlist(data, true, () => finish(false)));
  };
  const goToWishlists = () => {
    // pageName is used only when plx is missing or empty.
    AnalyticsZAT.track("wishlist_go_to", { page_name: plx || pageName });
    leaveFor(() => EventEmitter.handleDeepLink({ link: "/account/wishlist", payload: "inAppDeepLink" }));
  };
  // Passes no isMoving, so the modal adds the product to the new list and leaves it in the lists
  // that already hold it.
  const create = () =>
    leaveFor(
      () =>
        void navigator.showModal({
          screen: "zarn.WishlistCreateUpdateScreen",
          passProps: { isEditing: false, wishlistItem: product, parentContext },
        }),
    );

  // Called as functions at render. On a screen 800 high the sheet may reach 760 and the rows
  // inside it 480, which leaves space for the header and the buttons. The bottom padding is the
  // safe area's, or 20 where that is 0.
  const { screenHeight, safeAreaBottomSpacing } = ThemeManager.metrics;
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("edit_wishlist")}
      canBeClosed={!isBusy}
      contentContainerStyle={{
        maxHeight: 0.95 * screenHeight(),
        paddingBottom: safeAreaBottomSpacing() || 20,
      }}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t("edit_wishlist")}
            </Text>
            <Button
              title={I18n.t("remove_from_all")}
              onPress={removeFromAll}
              disabled={isBusy}
              textStyle={styles.remove}
            />
          </View>
          <FeedbackView
            state={screenState}
            message={message}
            offsetHeader="none"
            errorView={{ message, buttonAction: load }}
            style={styles.content}
          >
            {() => (
              <>
                <WishlistChoice
                  lists={lists}
                  ticked={ticked}
                  onPress={press}
                  onCreatePress={create}
                  height={0.6}
                />
                <PrimaryButton title={I18n.t("save")} onPress={save} style={styles.save} />
                <Button title={I18n.t("go_to_wishlist")} onPress={goToWishlists} textStyle={styles.goTo} />
              </>
            )}
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}

/**
 * The content doesn't grow beyond its natural height but may shrink, so the sheet stays small for
 * a few lists and fits its maximum height for many.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 20,
    paddingBottom: 8,
  },
  title: { fontSize: 18, fontWeight: "bold" },
  remove: { fontWeight: "600", color: "$accentColor" },
  content: { flexGrow: 0, flexShrink: 1 },
  save: { marginHorizontal: "$edgeSpacing", marginTop: 16 },
  goTo: { paddingVertical: 12, fontWeight: "600", color: "$accentColor" },
});
