/*
 * Shows the reviews of a product or a seller as a list that grows at its end, with a header above
 * and a floating bar for order and filter. useReviewList holds the data; the screen turns reaching
 * the end, the two overlays and the header's language choice into calls of updateCustomerReviews,
 * and jumps to the top when that reports a list begun anew. The screen itself keeps only the flag
 * for the way back up and the map given to HelpfulVotes.
 */
import { useMemo, useRef, useState } from "react";
import type { NativeScrollEvent } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList, type FlatListHandle } from "../../kit/FlatList";
import { InfiniteScrollErrorMessage } from "../../kit/InfiniteScrollErrorMessage";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ProductOverview } from "../../product/blocks/ProductOverview";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CustomerReviewHeader } from "../CustomerReviewHeader";
import { CustomerReviewItem } from "../CustomerReviewItem";
import { getReviewSortOptions, type ReviewSort, ReviewsType } from "../CustomerReviewsConstants";
import { HelpfulVotes } from "../HelpfulReview";
import { ReviewFields } from "../ReviewFields";
import { ListBar } from "./ListBar";
import { type Choice, type ReviewedThing, useReviewList } from "./useReviewList";

export interface ReviewsScreenProps extends ScreenProps, ReviewedThing {
  /** The product that the reviews are about. */
  item?: { image_key?: string; brand?: string; name?: string };
}

/** All that customers wrote about a product or a seller, to be read by language, stars and order. */
export const ReviewsScreen: ScreenComponent = (props: ReviewsScreenProps) => {
  const { reviewsType = ReviewsType.Product, item } = props;
  // Wrapped once for each navigator, so that the rows and both overlays share one wrapper that
  // outlives a redraw.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const list = useRef<FlatListHandle>(null);
  // One map for the life of the screen. The function makes it on the first drawing only; a new map
  // on each redraw would lose what was put in the old one.
  const [votes] = useState(() => new Map());
  const [showBackToTop, setShowBackToTop] = useState(false);
  const reviews = useReviewList({ ...props, reviewsType });
  const { customerReviews, isLoading, generatesError, updateCustomerReviews } = reviews;
  // The hook starts with an object without keys, and keeps it when there is no sku or partner code
  // to ask with. An answer with an empty list does have keys, so the header and the text for no
  // reviews are still drawn.
  const isEmpty = Object.keys(customerReviews).length === 0;

  const scrollToTop = (animated: boolean) =>
    list.current?.flatListRef?.scrollToOffset({ offset: 0, animated });
  // True comes back only when a restart has loaded. The jump isn't animated, since the rows the
  // customer was looking at have been replaced; a choice that failed or was dropped leaves the
  // list where it is.
  const choose = async (choice: Partial<Choice>) => {
    if (await updateCustomerReviews(choice)) scrollToTop(false);
  };
  // On a screen 800 high the button is there from just beyond an offset of 800, and gone again at
  // 800 or less.
  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
    setShowBackToTop(nativeEvent.contentOffset.y > ThemeManager.metrics.screenHeight());
  const onSort = () =>
    void navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: getReviewSortOptions(),
        itemIdKey: "value",
        itemTextKey: "name",
        selectedItem: { value: reviews.sortBy },
        isOverlay: true,
        overlayHeight: 300,
        // Picking the present order again also loads the list anew, since the hook compares only
        // the stars with what already holds.
        onSelect: ({ value }: { value: ReviewSort }) => void choose({ sortBy: value }),
      },
    });
  const onFilter = () =>
    void navigator.showOverlay({
      screen: "zarn.ReviewFilterScreen",
      passProps: {
        ratings: reviews.ratings,
        // Applying the same stars, in whatever order, is no restart, so the list keeps its place.
        onApply: (ratings) => void choose({ ratings }),
      },
    });

  // The first load and its failure are shown by FeedbackView through screenState, and repeated
  // with load. Later loads show in the list's footer through isLoading and generatesError, and are
  // repeated with retryPage. onEndReached may fire more often than needed, as the hook drops calls
  // while it is loading, after a failure and past the last page.
  return (
    <ScreenView>
      <FeedbackView
        state={reviews.screenState}
        offsetHeader="none"
        errorView={{ message: reviews.message, buttonAction: () => void reviews.load() }}
      >
        {() =>
          isEmpty ? null : (
            <HelpfulVotes value={votes}>
              <FlatList
                ref={list}
                offsetHeader="none"
                data={present(customerReviews.list)}
                keyExtractor={(review, index) => `${index} ${review[ReviewFields.id]}`}
                renderItem={({ item: review }) => (
                  <CustomerReviewItem reviewType={reviewsType} review={review} navigator={navigator} />
                )}
                onScroll={onScroll}
                onEndReached={() => void updateCustomerReviews()}
                contentContainerStyle={styles.content}
                ListHeaderComponent={
                  <>
                    {reviewsType === ReviewsType.Product ? (
                      <ProductOverview imageKey={item?.image_key} brand={item?.brand} title={item?.name} />
                    ) : null}
                    <CustomerReviewHeader
                      reviewsType={reviewsType}
                      reviewsOverview={customerReviews}
                      isLoading={isLoading}
                      languageFilter={reviews.languageFilter}
                      onChangeLanguageFilter={(languageFilter) => void choose({ languageFilter })}
                      onSort={onSort}
                    />
                  </>
                }
                ListEmptyComponent={<Text style={styles.nothing}>{I18n.t("reviews_none_found")}</Text>}
                ListFooterComponent={
                  isLoading ? (
                    <Loader />
                  ) : generatesError ? (
                    <InfiniteScrollErrorMessage
                      error={reviews.loadingErrorMessage}
                      onRetry={reviews.retryPage}
                    />
                  ) : null
                }
              />
              <ListBar
                isFiltered={reviews.ratings.length > 0}
                onSort={onSort}
                onFilter={onFilter}
                onBackToTop={showBackToTop ? () => scrollToTop(true) : undefined}
              />
            </HelpfulVotes>
          )
        }
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so that the title is translated when the options are asked for and not when the
// module loads.
ReviewsScreen.options = () => ({ topBar: { title: { text: I18n.t("reviews_title") } } });

/**
 * The bar is 44 high and stands 20 above the bottom where no safe area is required, so a padding
 * of 84 leaves 20 between the last review and the bar. With a safe area, 64 on top of its spacing
 * leaves the same 20. A change to the bar's height or place has to be followed here.
 */
const styles = StyleSheet.create({
  content: {
    paddingTop: 12,
    paddingHorizontal: "$edgeSpacing",
    // The bar floats over the end of the list.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing + 64" : 84),
  },
  nothing: { paddingVertical: 32, textAlign: "center", color: "$steelColor" },
});
