/*
 * Asks how a bought item was sold and delivered, by stars, a comment and two yes-or-no questions.
 * useFirstReview loads a review that may exist, which fills the form, and saves what is submitted.
 * After saving, the answers decide the next screen: a review of the product itself or the closing
 * thanks.
 */
import { useMemo } from "react";
import { Field, Form } from "react-final-form";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { ScreenView } from "../../kit/ScreenView";
import { Validation } from "../../kit/Validation";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { FirstCommentField, FirstReviewEnd } from "../FirstReviewFields";
import { FormFrame } from "../FormFrame";
import { RatingField } from "../RatingField";
import { ReviewProductInfo } from "../ReviewProductInfo";
import type { FirstReview, PurchasedItem } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { useFirstReview } from "../useFirstReview";
import { YesNoQuestionField } from "../YesNoQuestionField";

export interface ReviewPurchaseFormScreenProps extends ScreenProps {
  /**
   * Its purchaseItemNr is what the review is loaded and saved by. The whole product is handed on
   * to the next screen.
   */
  product: PurchasedItem;
  /** The customer goes back to what else can be reviewed. */
  onReviewSuccess?: () => void;
}

/**
 * Counted in characters.
 */
const longestComment = 1000;

/**
 * The form takes a field as valid when its entry is undefined, so all four results can stand in
 * one object, and a single error is enough to hold back the submit.
 */
const validate = ({ comment, rating, isWellDescribed, isDeliveredInTime }: FirstReview) => ({
  comment: Validation.getMaxLengthError(comment, longestComment),
  rating: Validation.getRatingError(rating),
  isWellDescribed: Validation.getYesNoQuestionError(isWellDescribed),
  isDeliveredInTime: Validation.getYesNoQuestionError(isDeliveredInTime),
});

/** How a bought item was sold and delivered. What was as described can be reviewed itself next. */
export const ReviewPurchaseFormScreen: ScreenComponent = (props: ReviewPurchaseFormScreenProps) => {
  const { product, onReviewSuccess } = props;
  const { purchaseItemNr, skuConfig, isProductReviewable } = product;
  // For the end of the form only. The steps after saving use props.navigator directly.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  // The purchase number is added to the form's values here, since the form itself has no field for
  // it. Once saved, an item that was as described and has isProductReviewable set leads to the
  // product's own form. If either is false, 0 or missing, the thanks come next: isWellDescribed 1
  // with isProductReviewable true opens the form, 0 with true does not. Both screens receive
  // onReviewSuccess, so the way back isn't lost on the longer path.
  const { screenState, message, review, load, submit } = useFirstReview({
    get: () => ReviewsService.getPurchaseReview(purchaseItemNr),
    create: (values) => ReviewsService.createPurchaseReview({ purchaseItemNr, ...values }),
    onSave: ({ isWellDescribed }) => {
      const event = { inr: purchaseItemNr, sku: skuConfig, rtyp: "purchase" };
      AnalyticsZAT.track("touch_revieworder_submit", event);
      if (isWellDescribed && isProductReviewable) {
        const passProps = { product, onReviewSuccess };
        void props.navigator.push({ screen: "zarn.ReviewProductFormScreen", passProps });
      } else {
        void props.navigator.push({ screen: "zarn.ReviewSuccessScreen", passProps: { onReviewSuccess } });
      }
    },
  });
  // A failed load shows the message with a button that loads again. The form is drawn by a
  // function, so FeedbackView can hold it back until there is a review to fill it from.
  return (
    <ScreenView isKeyboardAware>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => (
          <Form<FirstReview> initialValues={review} validate={validate} onSubmit={submit}>
            {() => (
              <FormFrame
                title={I18n.t("review_your_purchase")}
                footer={<FormSubmitButton title={I18n.t("submit_purchase_review")} />}
              >
                <ReviewProductInfo product={product} />
                <Field name="rating" component={RatingField} title={I18n.t("rate_this_seller")} />
                <FirstCommentField kind="" />
                <Field
                  name="isWellDescribed"
                  component={YesNoQuestionField}
                  title={I18n.t("review_item_as_described")}
                />
                <Field
                  name="isDeliveredInTime"
                  component={YesNoQuestionField}
                  title={I18n.t("review_delivered_on_item")}
                />
                <FirstReviewEnd navigator={navigator} product={product} kind="purchase" />
              </FormFrame>
            )}
          </Form>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
