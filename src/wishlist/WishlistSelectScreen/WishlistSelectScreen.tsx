/*
 * Lets the customer tick the lists that should hold a product, then sends the difference as one
 * request. The ticks start from the lists that already hold it, leaving out the list the customer
 * came from, which is not offered either. Saving turns `ticked` into destinations and `unticked`
 * into sources, and a move adds the current list to the sources. Creating a list instead leaves
 * the sheet and hands the product and the mode to the form.
 */
import { useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ticksOf, toggleTick } from "../ticks";
import { WishlistActions } from "../WishlistActions";
import { WishlistChoice } from "../WishlistChoice";
import type { WishlistItemRef } from "../WishlistService";

export interface WishlistSelectScreenProps extends ScreenProps {
  wishlistItem: WishlistItemRef;
  /** The list in which the product is shown. */
  currentWishlistCode: string;
  /** Takes the product out of that list. */
  isMoving: boolean;
}

/** Copies or moves a product from one list to others. */
export function WishlistSelectScreen(props: WishlistSelectScreenProps) {
  const { navigator, wishlistItem, currentWishlistCode, isMoving } = props;
  const { wishlistsData: lists, wishlistItemsMap } = useAppSelector(({ wishlist }) => wishlist);
  const dispatch = useAppDispatch();
  const { sheet, close, leaveFor } = useSheet();
  // Computed once and kept as the baseline for `save`. A later change of the store doesn't move
  // it, so the comparison is with what the customer saw at the start.
  const [start] = useState(() => {
    // A product that no list holds has no entry in the map, which gives an empty start.
    const holders = wishlistItemsMap[wishlistItem.skuConfig] ?? [];
    return ticksOf(holders.filter((code) => code !== currentWishlistCode));
  });
  const [ticks, setTicks] = useState(start);
  const [isLoading, setLoading] = useState(false);

  const save = () => {
    const { ticked, unticked } = ticks;
    // Compares the codes in their order. When they equal the start, the sheet closes without a
    // request, even for a move: with A ticked from the start and nothing pressed, the product
    // stays where it is.
    const isUntouched = ticked.join() === start.ticked.join();
    if (isUntouched || (ticked.length === 0 && unticked.length === 0)) {
      close();
      return;
    }
    // Serves as the failure callback by itself: the button is free again, while the sheet stays
    // open with its ticks for another try.
    const stop = () => setLoading(false);
    // Loading ends before the sheet closes, since `canBeClosed` is false while it lasts. The event
    // is sent on success alone.
    const done = () => {
      stop();
      const button_name = isMoving ? "move_another_wishlist" : "copy_another_wishlist";
      AnalyticsZAT.track(button_name, { sku_config: wishlistItem.skuConfig, button_name });
      close();
    };
    // Coming from C and ticking D, a copy sends D with no sources, and a move sends D with C as
    // the source. A move that merely unticks A sends A as the source and leaves C alone, so the
    // product isn't lost from the list it came from.
    const data = {
      itemsList: [wishlistItem],
      destWishlistCodes: ticked,
      // It leaves this list only for another.
      sourceWishlistCodes: isMoving && ticked.length > 0 ? [...unticked, currentWishlistCode] : unticked,
    };
    // Set before the dispatch, so that a callback that comes at once can still clear it.
    setLoading(true);
    dispatch(WishlistActions.moveToWishlists(data, false, done, stop));
  };
  const create = () =>
    leaveFor(
      () =>
        void navigator.showModal({
          screen: "zarn.WishlistCreateUpdateScreen",
          passProps: {
            isEditing: false,
            isSelectScreen: true,
            isMoving,
            wishlistItem,
            wishlistCode: currentWishlistCode,
          },
        }),
    );

  const title = I18n.t(isMoving ? "wishlist_move_title" : "wishlist_copy_title");
  // Where the safe area at the bottom is 0, `||` puts 20 in its place, so the button keeps a
  // distance from the edge.
  const { screenHeight, safeAreaBottomSpacing } = ThemeManager.metrics;
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={title}
      canBeClosed={!isLoading}
      contentContainerStyle={{
        maxHeight: 0.95 * screenHeight(),
        paddingBottom: safeAreaBottomSpacing() || 20,
      }}
    >
      {() => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <WishlistChoice
            lists={lists.filter(({ wishlistCode }) => wishlistCode !== currentWishlistCode)}
            ticked={ticks.ticked}
            onPress={(code) => setTicks(toggleTick(ticks, code))}
            onCreatePress={create}
            height={0.668}
          />
          <PrimaryButton
            title={I18n.t("save")}
            onPress={save}
            isLoading={isLoading}
            loaderColor={ThemeManager.colors.whiteColor()}
            style={styles.save}
          />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: "bold", padding: "$edgeSpacing", paddingTop: 20 },
  save: { marginHorizontal: "$edgeSpacing", marginTop: 16 },
});
