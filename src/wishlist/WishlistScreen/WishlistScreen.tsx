/*
 * Loads the customer's lists when the screen opens and chooses between a loader, an error, the
 * empty page, the tabs and the view of somebody else's list. The lists, the message and the screen
 * state come from the store, while local state remembers whether the first request has ended,
 * whether the link is foreign and which tab is chosen. A shared link is compared with the
 * customer's own lists first, so that an own list opens as a tab here. The chosen index is shared
 * by the tabs and the analytics.
 */
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { OfCustomer } from "../../account/OfCustomer";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import type { TabsHandle } from "../../kit/Tabs";
import { Toast } from "../../kit/Toast";
import type { ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import type { AppState } from "../../store/AppState";
import { CustomerState, ScreenState } from "../../store/states";
import { ExternalWishlistView } from "../ExternalWishlistView";
import { useQuickCart } from "../useQuickCart";
import { WishlistActions } from "../WishlistActions";
import { EmptyWishlist, WishlistPage } from "../WishlistPage";
import { trackWishlist } from "./trackWishlist";
import { useCreateButton } from "./useCreateButton";
import { WishlistTabs } from "./WishlistTabs";

export interface WishlistScreenProps extends ScreenProps {
  /** The last part of the link that a list was shared by. */
  sharedLink?: string;
}

/** The customer's wishlists, a tab for each, or one that somebody else has shared, which guests see too. */
export const WishlistScreen = (props: WishlistScreenProps) =>
  props.sharedLink ? (
    <Wishlists {...props} />
  ) : (
    <OfCustomer navigator={props.navigator}>
      <Wishlists {...props} />
    </OfCustomer>
  );

function Wishlists({ navigator, sharedLink }: WishlistScreenProps) {
  const store = useStore<AppState>();
  const { screenState, message, cms, wishlistsData: lists } = useAppSelector(({ wishlist }) => wishlist);
  // Counts successful loads. Zero means that the lists are not known yet, and each further success
  // makes the tracking effect run again.
  const [loads, setLoads] = useState(0);
  // The store may still hold the state of an earlier request, so the loader stays until the first
  // answer, good or bad. It is not reset afterwards, so a retry shows whatever `screenState` says.
  const [isChecked, setChecked] = useState(false);
  const [isForeign, setForeign] = useState(false);
  const [index, setIndex] = useState(0);
  const [isCreated, setCreated] = useState(false);
  const { sheet, showQuickCart } = useQuickCart(navigator);
  const tabs = useRef<TabsHandle>(null);

  /** Whose list the link leads to, now that the customer's own are known. */
  const checkLink = () => {
    // Reads the store directly, because `lists` in this closure dates from the render in which the
    // load began, before the answer came.
    const own = store.getState().wishlist.wishlistsData.findIndex((list) => list.sharableLink === sharedLink);
    // `findIndex` gives -1 when none of the customer's lists has this link. Otherwise the link
    // picks the tab: a match on the third list sets the index to 2.
    if (own < 0) setForeign(true);
    else setIndex(own);
  };
  const load = () =>
    store.dispatch(
      WishlistActions.getWishlists(
        () => {
          // The link is checked before the count goes up, so the first tracked event already names
          // the list that the link leads to.
          if (sharedLink) checkLink();
          setLoads((count) => count + 1);
          setChecked(true);
        },
        () => {
          // Who has no lists of their own can still see what others share.
          if (sharedLink && store.getState().customer.status !== CustomerState.SIGNED_IN) setForeign(true);
          // Ends the loader after a failure too. A signed-in customer then gets the error view,
          // whose button calls `load` again and so repeats the check of the link.
          setChecked(true);
        },
      ),
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => void load(), []);
  // Sends one event for each successful load and each change of tab, but none before the lists are
  // there. The lists are read from the store, not taken as a dependency, so a mere change in them
  // sends nothing.
  useEffect(() => {
    if (loads > 0) trackWishlist(store.getState().wishlist.wishlistsData, index);
  }, [store, loads, index]);

  // Passes itself to the handler next to the step that opens the form. A successful creation sets
  // `isCreated`, which shows the toast until it hides itself and clears the flag.
  const create = () =>
    customerStatusHandler(
      navigator,
      create,
      () =>
        void navigator.showModal({
          screen: "zarn.WishlistCreateUpdateScreen",
          passProps: { isEditing: false, onCreateSuccess: () => setCreated(true) },
        }),
    );
  useCreateButton(navigator, create);

  const renderEmpty = () => (
    <WishlistPage
      navigator={navigator}
      renderHeader={() => (
        <EmptyWishlist
          width={0.7}
          title={I18n.t("empty_wishlist_header_text")}
          message={I18n.t("empty_wishlist_description_text")}
          buttonText={I18n.t("new_wishlist_button_title")}
          onPress={create}
        />
      )}
      cms={cms}
      canonicalUrl="/wishlist-empty"
    />
  );

  return (
    <ScreenView>
      {isForeign && sharedLink ? (
        <ExternalWishlistView navigator={navigator} sharedLink={sharedLink} />
      ) : (
        <FeedbackView
          state={isChecked ? screenState : ScreenState.LOADING}
          offsetHeader="none"
          message={message}
          renderLoader={() => <ProgressLoader offsetHeader="none" />}
          errorView={{ message, buttonAction: load }}
          emptyView={{ isVisible: lists.length === 0, renderCustomView: renderEmpty }}
        >
          {() => (
            <WishlistTabs
              ref={tabs}
              lists={lists}
              index={index}
              navigator={navigator}
              onTabChange={setIndex}
              onAddToCartSuccess={(offer_code, sku_config, name) =>
                showQuickCart({ offer_code, sku_config, name })
              }
              onWishlistActionCompletion={() => {
                // The handle moves the tabs themselves, and the state beside it keeps the
                // highlighted icon, the opened lists and the tracking in step with them.
                tabs.current?.setActiveIndex(0);
                setIndex(0);
              }}
            />
          )}
        </FeedbackView>
      )}
      {sheet}
      {isCreated ? (
        <Toast
          position="bottom"
          message={I18n.t("wishlist_create_message")}
          onHide={() => setCreated(false)}
        />
      ) : null}
      <SnackBarAnimated />
    </ScreenView>
  );
}
