/*
 * Shows one wishlist page by page, with a header above the products and a separate view for an
 * empty list. Products come from the service through useWishlistPages, while the list's own
 * details, the content of the empty view and the test settings come from the store. Presses on
 * tiles and header open other screens or overlays, which get the list's code, its index or both.
 * Tiles that come into view are reported to an impression tracker that lives as long as the
 * component.
 */
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ProductImpressionTracker } from "../../analytics/ProductImpressionTracker";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { type CatalogHit, ProductBoxVertical } from "../../kit/ProductBox";
import { hitPath } from "../../kit/ProductBox/hitPath";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { offerQuery } from "../../utils/offerQuery";
import { present } from "../../utils/present";
import { productImpression } from "../productImpression";
import { useWishlistPages } from "../useWishlistPages";
import { EmptyWishlist, WishlistPage } from "../WishlistPage";
import { WishlistService } from "../WishlistService";
import { ListingHeader } from "./ListingHeader";

export interface WishlistListingProps {
  /**
   * Decides which products are fetched, and goes into the analytics and the product's options.
   */
  wishlistCode: string;
  /**
   * Position of the same list in the store's wishlistsData. It must point to the list that
   * wishlistCode names, since the header is drawn by index and the products are fetched by code.
   */
  wishlistIndex: number;
  navigator: ScreenNavigator;
  /**
   * The arguments are plain strings; a field that the product lacks arrives as an empty one.
   */
  onAddToCartSuccess: (offerCode: string, skuConfig: string, title: string) => void;
  /** A list was deleted, or became the default one. */
  onWishlistActionCompletion: () => void;
}

/** One of the customer's lists, with its products. */
export function WishlistListing(props: WishlistListingProps) {
  const { wishlistCode, wishlistIndex, navigator, onAddToCartSuccess, onWishlistActionCompletion } = props;
  const lists = useAppSelector(({ wishlist }) => wishlist.wishlistsData);
  const emptyPage = useAppSelector(({ wishlist }) => wishlist.cms);
  const abTests = useAppSelector(({ settings }) => settings.abTests);
  // Undefined when the index is past the end, for instance before the lists have loaded, so the
  // uses below allow for that.
  const list = lists[wishlistIndex];
  // The hook asks only for a page number; the list's code is bound in here.
  const pages = useWishlistPages((page) => WishlistService.getPaginatedWishlist(wishlistCode, page));
  const { screenState, first, items } = pages;
  // The function form builds a single tracker on the first render and keeps it. Without it, each
  // render would construct another one just to throw it away.
  const [impressions] = useState(() => new ProductImpressionTracker());
  // The effect does nothing on mount; it only returns the cleanup that destroys the tracker when
  // the listing goes away.
  useEffect(() => () => impressions.destroy(), [impressions]);

  // Records the view before navigating. The number of products comes from the store's copy of the
  // list, not from the pages loaded so far, and is taken from an absent list without failing.
  const openProduct = (item: CatalogHit) => {
    AnalyticsZAT.track("wishlist_item_view", {
      wishlist_id: wishlistCode || "",
      wishlist_sku_num: present(list?.items).length,
      total_wishlist_num: lists.length,
    });
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: `${hitPath(item)}/${offerQuery(item.offer_code)}`,
        offerCode: item.offer_code,
        parentContext: { plx: "wishlist" },
      },
    });
  };
  // Turns the catalogue's snake_case fields into the camelCase reference that the wishlist actions
  // take. The defaults fill in for undefined fields only, not for null ones.
  const showItemOptions = ({ sku = "", sku_config = "", offer_code = "" }: CatalogHit) =>
    void navigator.showOverlay({
      screen: "zarn.WishlistItemOptionsOverlayScreen",
      passProps: { wishlistCode, wishlistItem: { sku, skuConfig: sku_config, offerCode: offer_code } },
    });

  // The header is hidden only in the error state. While the first page is loading it's already
  // there, with a count of 0. The retry button of the error view calls load on the same pages
  // object.
  return (
    <ScreenView offsetHeader="none">
      {screenState === ScreenState.ERROR ? null : (
        <ListingHeader
          list={list}
          count={first?.totalItemsCount ?? 0}
          onSharePress={() =>
            void navigator.showOverlay({
              screen: "zarn.WishlistShareOverlayScreen",
              passProps: { wishlistIndex },
            })
          }
          onOptionsPress={() =>
            void navigator.showOverlay({
              screen: "zarn.WishlistManageOptionsOverlayScreen",
              passProps: { wishlistData: list, wishlistIndex, onWishlistActionCompletion },
            })
          }
        />
      )}
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message: getDefaultApiError(pages.failure), buttonAction: () => void pages.load() }}
        emptyView={{
          isVisible: items.length === 0,
          // An empty list is filled with the content kept in the store, not with the banner page
          // that came with the list. The canonical address still comes from the first fetched
          // page.
          renderCustomView: () => (
            <WishlistPage
              navigator={navigator}
              renderHeader={() => (
                <EmptyWishlist
                  width={0.6}
                  title={I18n.t("empty_wishlist_header_text")}
                  message={I18n.t("empty_wishlist_description_text")}
                />
              )}
              cms={emptyPage}
              canonicalUrl={first?.bannerPage?.canonical_url}
            />
          ),
        }}
      >
        {() => (
          <WishlistPage
            navigator={navigator}
            cms={first?.bannerPage}
            canonicalUrl={first?.bannerPage?.canonical_url}
            spaceBelow={60}
            products={{
              items,
              pages,
              // Joins the product and its index with the page number, the list's code and the
              // current tests, as the tracker takes one complete impression.
              onSeen: (item, index) =>
                impressions.track(productImpression(item, index, pages.page, wishlistCode, abTests)),
              // Each handler closes over its own item, so the tile needs to know nothing of the
              // list it is in.
              drawTile: (item) => (
                <ProductBoxVertical
                  item={item}
                  navigator={navigator}
                  isWishlist
                  style={styles.tile}
                  onPress={() => openProduct(item)}
                  onAddToCartSuccess={() =>
                    onAddToCartSuccess(item.offer_code ?? "", item.sku_config ?? "", item.name ?? "")
                  }
                  onOptionsPress={() => showItemOptions(item)}
                />
              ),
            }}
          />
        )}
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({ tile: { flexGrow: 1, width: "100%" } });
