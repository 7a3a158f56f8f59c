/*
 * Lets a customer rate and describe one product of an order, and links to the order's other
 * products that have no review yet. The hook useReviewedProduct loads, saves and holds the mode;
 * this component only turns its state into a form, a finished review or a notice that nothing
 * waits. A star goes to the hook as soon as it is tapped, the rest when the form is submitted. A
 * successful save leads from the form to the finished review, and its edit button leads back.
 */
import { useMemo } from "react";
import { Form } from "react-final-form";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Toast } from "../../kit/Toast";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReviewsType } from "../CustomerReviewsConstants";
import { FormFrame } from "../FormFrame";
import { MoreToReview } from "../MoreToReview";
import { ProductReviewFields } from "../ProductReviewFields";
import { type ProductReviewValues, validateProductReview } from "../productReviewForm";
import { ReviewUtil } from "../ReviewUtil";
import { SuccessBanner } from "../SuccessBanner";
import type { OrderReviewParams } from "../useReviewables";
import { FrozenReview } from "./FrozenReview";
import { ProductRow } from "./ProductRow";
import { useReviewedProduct } from "./useReviewedProduct";

export interface ReviewProductScreenProps extends ScreenProps, OrderReviewParams {
  /** The product to begin with; the order's first without it. */
  sku?: string;
}

/** What a customer thinks of a product that came with an order. A star counts at once, words and photos when sent. */
export const ReviewProductScreen: ScreenComponent = (props: ReviewProductScreenProps) => {
  const { orderNumber } = props;
  // Kept while props.navigator stays the same, so the fields, the photos and the links share one
  // wrapper. The hook gets the navigator from props, without the wrapper.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const displayName = useAppSelector(({ customer }) =>
    ReviewUtil.displayName(customer.firstName, customer.lastName),
  );
  const reviewed = useReviewedProduct(props);
  const { product, restOfProducts, editMode, isLoading } = reviewed;
  const review = product?.review;
  // The arrays made here are new on each run, and the form compares initial values shallowly.
  // Without the memo, a render would look like new values and wipe what was typed. Saving a star
  // doesn't change the review, so words in progress stay. Without a review the form starts with
  // isAnonymous false and no photos; imagesToUpload starts empty even with one, as stored photos
  // are in imageUrls.
  const initialValues = useMemo<ProductReviewValues>(
    () => ({
      ...review,
      isAnonymous: review?.isAnonymous ?? false,
      imagesToUpload: [],
      imageUrls: review?.imageUrls ?? [],
    }),
    [review],
  );

  // Pushes this same screen again for another product, so the present one stays beneath it. The
  // tracked rid is the product being opened, not the one shown.
  const redirectToReviewProductScreen = (sku: string) => {
    AnalyticsZAT.track("touch_review_more", { oid: orderNumber, rtyp: ReviewsType.Product, rid: sku });
    void navigator.push({
      screen: "zarn.ReviewProductScreen",
      passProps: { orderNumber, sku, reviewEntryPoint: "reviewProduct" },
    });
  };

  // Stands below both the form and the finished review. With no product left it is null, so that
  // no heading appears over an empty list.
  const others =
    restOfProducts.length > 0 ? (
      <MoreToReview
        title={I18n.t("review_submission_more_products_title")}
        subtitle={I18n.t("review_submission_more_products_subtitle", { count: restOfProducts.length })}
      >
        {restOfProducts.map(({ item }) => (
          <ProductRow
            key={item.skuConfig}
            item={item}
            onPress={() => redirectToReviewProductScreen(item.skuConfig)}
          />
        ))}
      </MoreToReview>
    ) : null;
  // A star goes past the form's validation and submit straight to the hook, which is why it counts
  // even when the words are never sent.
  const editable = () => (
    <Form<ProductReviewValues>
      initialValues={initialValues}
      validate={validateProductReview}
      onSubmit={reviewed.createProductReview}
    >
      {() => (
        <FormFrame footer={<FormSubmitButton title={I18n.t("submit_review")} />}>
          {product ? <ProductRow item={product.item} isMain /> : null}
          <ProductReviewFields
            navigator={navigator}
            prompts={reviewed.prompts}
            displayName={displayName}
            isLoading={isLoading}
            star={reviewed.star}
            onRate={(rating) => void reviewed.submitProductRating(rating)}
            onEdit={reviewed.onEdit}
          />
          {others}
        </FormFrame>
      )}
    </Form>
  );
  // The thanks appear only after a save in this visit; a review that came with the list is shown
  // without them.
  const frozen = () => (
    <FormFrame>
      {reviewed.isDoneReviewing ? <SuccessBanner /> : null}
      {product ? <ProductRow item={product.item} /> : null}
      {review ? (
        <FrozenReview
          review={review}
          displayName={displayName}
          onEdit={reviewed.edit}
          navigator={navigator}
        />
      ) : null}
      {others}
    </FormFrame>
  );

  // The toast lies outside FeedbackView, so a failed save leaves the form and its words in place
  // beneath it.
  return (
    <ScreenView isKeyboardAware>
      <FeedbackView
        state={reviewed.screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={reviewed.errorView}
      >
        {() => {
          // An order with nothing to review is a successful load, so it gets its own notice
          // instead of the error view.
          if (!product) {
            return (
              <EmptyView
                image={ThemeManager.images.reviewSuccess}
                title={I18n.t("review_nothing_title")}
                message={I18n.t("review_nothing_message")}
              />
            );
          }
          return editMode ? editable() : frozen();
        }}
      </FeedbackView>
      {reviewed.showToast ? (
        <Toast
          message={I18n.t("review_error_message")}
          position="top"
          isErrorMessage
          onHide={reviewed.hideToast}
        />
      ) : null}
    </ScreenView>
  );
};
// The tabs are hidden, and drawBehind lets the screen use the room they would take.
ReviewProductScreen.options = () => ({
  topBar: { title: { text: I18n.t("product_review_title") } },
  bottomTabs: { visible: false, drawBehind: true },
});
