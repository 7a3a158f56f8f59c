/*
 * Builds a product page from a hook that supplies a shop's rows and an optional top bar.
 * useProductPage turns the props into state; the hook turns that state, with callbacks made here,
 * into the sections of one list. ProductFoot stands below the list and reports an addition back
 * through confirm, which opens the quick cart. The scroll offset from useScroll is shared by the
 * search bar and the button that leads back to the top.
 */
import { type ComponentType, useCallback, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { bindActionCreators } from "redux";
import { CartActions } from "../../cart/CartActions";
import { QuickCart, type QuickCartProps } from "../../cart/QuickCart";
import type { PageAnalytics } from "../../cms/CmsPage";
import { withActiveScreen } from "../../cms/IsActiveScreen";
import { useVisibility } from "../../cms/useVisibility";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { BackToTop } from "../../kit/BackToTop";
import {
  CompoundFlatList,
  type CompoundFlatListHandle,
  type CompoundSection,
} from "../../kit/CompoundFlatList";
import { HidableView } from "../../kit/HidableView";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ScreenView } from "../../kit/ScreenView";
import { Toast } from "../../kit/Toast";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { SearchBarButton } from "../../search/SearchBarButton";
import { useAppDispatch } from "../../store/AppHooks";
import type { OfferData, ProductDetailData } from "../ProductDetailData";
import { ProductFoot } from "./ProductFoot";
import { ProductHeader } from "./ProductHeader";
import { type ProductPage, renderKeys } from "./page";
import { styles } from "./styles";
import { hasBrandStoreBar } from "./tracking";
import type { LastChosen } from "./useChoice";
import { type ProductPageState, useProductPage } from "./useProductPage";
import { useProductRows } from "./useProductRows";
import { useScroll } from "./useScroll";
import type { Surroundings } from "./useSharedRows";

/**
 * The page takes its first product from content, so it can be drawn without a request; offerCode
 * may name an offer that the content does not have.
 */
export interface ProductDetailsProps {
  content: ProductDetailData;
  /** The offer that the customer chose on the way here. */
  offerCode?: string;
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
  recommendationToken?: string;
  parentContext?: ParentContext;
  /** Of whoever opened the page. */
  analytics?: PageAnalytics;
  lastChosen?: LastChosen;
}

/** A row counts as seen with this much of it, in per cent. */
const visibility = { itemVisiblePercentThreshold: 25 };

/**
 * The page of a product: what it is, in which forms and from whom it can be had, and the way into the cart. Each shop
 * has rows of its own, and perhaps a bar above everything.
 */
export const productDetailsOf = (
  useShopRows: (state: ProductPageState, surroundings: Surroundings) => CompoundSection[],
  TopBar?: ComponentType<{ page: ProductPage }>,
) =>
  withActiveScreen<ProductDetailsProps>(function ProductDetails(props) {
    const { navigator } = props;
    // Holds the state that the rows and the foot both read, so a choice made in one shows in the
    // other.
    const state = useProductPage(props);
    const { page, choice, reports } = state;
    // Decides the layout below: with it a compact search bar stands over the list, without it a
    // header that can hide.
    const { storeInfo } = choice.content;

    // Shared by useScroll and scrollToReviews, which move the list through this handle.
    const list = useRef<CompoundFlatListHandle>(null);
    const { handler, referenceOf } = useVisibility(visibility);
    const { pageOffsetYAnimated, onScroll, scrollToTop } = useScroll(list, navigator);
    // The press is reported before the list moves. The target is found by its key, so the section
    // of reviews must carry renderKeys.REVIEWS.
    const scrollToReviews = useCallback(() => {
      reports.trackRatingPress();
      list.current?.scrollToItemKey(renderKeys.REVIEWS);
    }, [reports]);

    const dispatch = useAppDispatch();
    // Bound once for a given dispatch, so rows and foot receive the same object on later renders.
    const cartActions = useMemo(() => bindActionCreators(CartActions, dispatch), [dispatch]);
    // One slot for both kinds of notice: a new one replaces the old. The toast is keyed by its
    // message, so another message mounts a fresh toast, while the same message keeps the one on
    // show.
    const [notice, setNotice] = useState<{ message: string; position: "top" | "bottom" }>();
    // What the quick cart needs, kept while it is open; undefined closes it. The navigator and
    // onClose are added where it is rendered.
    const [added, setAdded] = useState<Omit<QuickCartProps, "navigator" | "onClose">>();
    // Called by the foot with the offer and quantity that were added, so the quick cart shows
    // these and not whatever is chosen later.
    const confirm = (offer: OfferData, quantity: number) => {
      // Who has gone on before the answer came sees it by the cart's number.
      if (!navigator.screenIsCurrentlyVisible()) return;
      const { product, variant, recommendationToken, parentContext, storeCode } = page;
      const inCart = {
        // Of what is worn a size may have been chosen without the customer's doing.
        title: joinWords([product.product_title, variant?.variant]),
        skuConfig: offer.sku_config,
        offerCode: offer.offer_code,
        quantity,
        recommendationToken,
        product,
        onApplyAttachments: state.onSelectAttachment,
        fbtOffers: product.fbt_offers,
        parentContext,
        storeCode,
      };
      // Zarn shows the quick cart as a screen of its own over this one; elsewhere it is rendered
      // inside this page from the state. Both get the same inCart.
      if (!Marketplace.isZarn()) setAdded(inCart);
      else {
        // The overlay also gets this page's navigator, as parentNavigator.
        const passProps = { ...inCart, parentNavigator: navigator };
        void navigator.showOverlay({ screen: "zarn.QuickCartScreen", passProps });
      }
    };
    // Has no dependencies, as a state setter never changes, so the rows get the same function on
    // each render.
    const say = useCallback((message: string) => setNotice({ message, position: "top" }), []);

    // A hook, and so called on every render without a condition. It is fixed when productDetailsOf
    // makes the component, which keeps the order of hooks the same.
    const rows = useShopRows(state, {
      cartActions,
      referenceOf,
      scrollToReviews,
      scrollToTop,
      say,
    });
    // Made before the layout is chosen, because both layouts hold the same list. The two place it
    // under different parents, so going from one to the other mounts it anew and loses its scroll
    // position.
    const content = (
      <CompoundFlatList
        ref={list}
        compoundData={rows}
        initialNumToRender={4}
        estimatedItemSize={100}
        disableVirtualization
        offsetHeader="none"
        onScroll={onScroll}
        viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      />
    );

    // The foot and the quick cart are siblings of the scrolling part, so they stay put as it
    // moves. The foot is told of a change of option in progress through isChanging, and clears the
    // chosen quantity through onAdd.
    return (
      <ScreenView>
        {TopBar ? <TopBar page={page} /> : null}
        <View style={styles.page}>
          {storeInfo ? (
            <>
              <SearchBarButton
                isCompact
                navigator={navigator}
                placeholderText={I18n.t("search_placeholder_store_page", {
                  brand: storeInfo.settings?.name ?? "",
                })}
                pageOffsetYAnimated={pageOffsetYAnimated}
              />
              {content}
            </>
          ) : (
            <HidableView
              header={
                <ProductHeader
                  page={page}
                  hasBrandStoreBar={Marketplace.isZarn() && hasBrandStoreBar(choice)}
                />
              }
              content={content}
            />
          )}
          {/* Stands on the foot. */}
          <View>
            <BackToTop offset={pageOffsetYAnimated} onPress={scrollToTop} />
          </View>
          {notice ? <Toast key={notice.message} {...notice} onHide={() => setNotice(undefined)} /> : null}
        </View>
        <ProductFoot
          page={page}
          choice={choice}
          cartActions={cartActions}
          isChanging={state.isSelectOptionLoading}
          onChangeQuantity={state.onChangeQuantity}
          onAdd={state.forgetQuantity}
          onAdded={confirm}
          onSubscribed={() =>
            setNotice({ message: I18n.t("stock_subscription_success_message"), position: "bottom" })
          }
        />
        {added ? <QuickCart {...added} navigator={navigator} onClose={() => setAdded(undefined)} /> : null}
      </ScreenView>
    );
  });

/** The main shop's. */
export const ProductDetails = productDetailsOf(useProductRows);
