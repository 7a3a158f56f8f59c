/*
 * Shows a shared list page by page. `useWishlistPages` fetches by the link, `FeedbackView` gets
 * the state and the error to show, and `WishlistPage` lays out header, tiles and banner content.
 * The header is filled from the first page, the tiles from `items`. The quick cart's sheet is
 * rendered beside the feedback view, so it doesn't depend on what that shows.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { type CatalogHit, ProductBoxVertical } from "../../kit/ProductBox";
import { hitPath } from "../../kit/ProductBox/hitPath";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Badge } from "../Badge";
import { useQuickCart } from "../useQuickCart";
import { useWishlistPages } from "../useWishlistPages";
import { EmptyWishlist, WishlistPage } from "../WishlistPage";
import { type SharedWishlistPage, WishlistService } from "../WishlistService";
import { wishlistLink } from "../wishlistLink";

interface ExternalWishlistViewProps {
  /** The last part of the link that the list was shared by. */
  sharedLink: string;
  navigator: ScreenNavigator;
}

/**
 * A list counts as private when the answer is a 400 with a truthy `error` in its body. A 400
 * without it, another status, or a failure with no response at all gets the general error with a
 * retry. Null is replaced by an empty object first, since destructuring it would throw.
 */
const isPrivateList = (failure: unknown): boolean => {
  const { response } = (failure ?? {}) as { response?: { status?: number; data?: { error?: unknown } } };
  return response?.status === 400 && Boolean(response.data?.error);
};

/** A list that somebody else has shared. */
export function ExternalWishlistView({ sharedLink, navigator }: ExternalWishlistViewProps) {
  // Needed only for the link that is tracked.
  const abTests = useAppSelector(({ settings }) => settings.abTests);
  // The tracking waits for an answer because the list's code comes from there: the view itself
  // knows just the link.
  const pages = useWishlistPages(
    (page) => WishlistService.getWishlistsFromShareableURL(sharedLink, page),
    ({ wishlistCode }) =>
      AnalyticsZAT.track("wishlist_share_link_receive", {
        link_shared: wishlistLink(sharedLink, abTests),
        wishlist_id: wishlistCode,
      }),
  );
  const { sheet, showQuickCart } = useQuickCart(navigator);
  // `first` can be undefined, hence the optional chaining further down. Spreading it into the
  // header is fine even then, as it simply adds no props.
  const { first, items } = pages;
  // Used for an empty list and for a private one: there is nothing to try again in either, so both
  // lead back to the root.
  const goOn = () => void navigator.popToRoot();
  const { safeAreaBottomSpacing } = ThemeManager.metrics;

  const openProduct = (item: CatalogHit) =>
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: hitPath(item), offerCode: item.offer_code },
    });

  // The message for an empty list is part of the header, so the list's name and owner still stand
  // above it.
  const renderHeader = () => (
    <>
      <SharedHeader {...first} />
      {items.length === 0 ? (
        <EmptyWishlist
          width={0.7}
          title={I18n.t("empty_shared_wishlist_text")}
          message={I18n.t("empty_shared_wishlist_description")}
          buttonText={I18n.t("CONTINUE_SHOPPING")}
          onPress={goOn}
        />
      ) : null}
    </>
  );

  // Only the general error loads again; a private list offers the way out instead. The banner
  // content is held back while there are no items, which keeps it from standing below the empty
  // message.
  return (
    <>
      <FeedbackView
        state={pages.screenState}
        offsetHeader="none"
        errorView={
          isPrivateList(pages.failure)
            ? {
                image: ThemeManager.images.privateWishlist,
                title: I18n.t("private_shared_wishlist_text"),
                message: I18n.t("empty_wishlist_description_text"),
                buttonText: I18n.t("CONTINUE_SHOPPING"),
                buttonAction: goOn,
              }
            : { message: getDefaultApiError(pages.failure), buttonAction: () => void pages.load() }
        }
      >
        {() => (
          <WishlistPage
            navigator={navigator}
            renderHeader={renderHeader}
            cms={items.length > 0 ? first?.bannerPage : undefined}
            canonicalUrl={first?.bannerPage?.canonical_url}
            spaceBelow={safeAreaBottomSpacing()}
            products={{
              items,
              pages,
              // The same item goes to the product page on a press and to the quick cart once it
              // has been added, so both speak of the tile that was touched.
              drawTile: (item) => (
                <ProductBoxVertical
                  item={item}
                  navigator={navigator}
                  isWishlist
                  isSharedWishlist
                  style={styles.tile}
                  onPress={() => openProduct(item)}
                  onAddToCartSuccess={() => showQuickCart(item)}
                />
              ),
            }}
          />
        )}
      </FeedbackView>
      {sheet}
    </>
  );
}

/**
 * Gets the fields of the first page as props. Without a `username` the line with the owner is left
 * out, and a missing count reads as 0. The count is the page's own field, not the number of tiles
 * loaded so far.
 */
function SharedHeader({ wishlistName, username, totalItemsCount = 0 }: SharedWishlistPage) {
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Text allowFontScaling accessibilityRole="header" style={styles.name}>
          {wishlistName}
        </Text>
        <Badge text={I18n.t("shared")} />
      </View>
      {username ? (
        <Text style={styles.line}>
          {I18n.t("by")} <Text style={styles.owner}>{username}</Text>
        </Text>
      ) : null}
      <Text style={styles.line}>{I18n.t("wishlist_items", { count: totalItemsCount })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, width: "100%" },
  header: { padding: "$edgeSpacing", gap: 4 },
  title: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1, fontSize: 20, fontWeight: "bold" },
  line: { color: "$steelColor" },
  owner: { fontWeight: "bold", color: "$charcoalGreyColor" },
});
