/*
 * Asks the customer for a rating and a comment on a bought product, with a way to skip.
 * useFirstReview loads what is there through get and supplies the form's starting values, the
 * submit handler and the state that FeedbackView shows. The form's values decide whether
 * submitting is possible. Saving and skipping send different tracking events but end alike, on the
 * success screen.
 */
import { useMemo } from "react";
import { Field, Form } from "react-final-form";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { FirstCommentField, FirstReviewEnd } from "../FirstReviewFields";
import { FormFrame } from "../FormFrame";
import { RatingField } from "../RatingField";
import { ReviewProductInfo } from "../ReviewProductInfo";
import type { FirstReview, PurchasedItem } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { useFirstReview } from "../useFirstReview";

export interface ReviewProductFormScreenProps extends ScreenProps {
  product: PurchasedItem;
  /**
   * Not called here: it is passed on to the success screen.
   */
  onReviewSuccess?: () => void;
}

/** What the customer thinks of the bought product itself, if they like to say. */
export const ReviewProductFormScreen: ScreenComponent = (props: ReviewProductFormScreenProps) => {
  // The product comes whole from the opener; only the review is loaded.
  const { product, onReviewSuccess } = props;
  // The sku serves for loading, creating and tracking, while the item number goes into the
  // tracking events only.
  const { purchaseItemNr: inr, skuConfig: sku } = product;
  // Memoised so that re-renders, which come with every change of the form's values, keep the same
  // wrapper. All navigation from this screen goes through it, including that of FirstReviewEnd.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const finish = () =>
    void navigator.push({ screen: "zarn.ReviewSuccessScreen", passProps: { onReviewSuccess } });
  // The two service calls are given as functions, so the hook decides when they run. load serves
  // the error view's button, submit the form.
  const { screenState, message, review, load, submit } = useFirstReview({
    get: () => ReviewsService.getProductReview(sku),
    create: (values) => ReviewsService.oldCreateProductReview({ sku, ...values }),
    // The event is sent before the success screen is pushed, and carries the type "product".
    onSave: () => {
      AnalyticsZAT.track("touch_revieworder_submit", { inr, sku, rtyp: "product" });
      finish();
    },
  });
  // Leaves without submitting, so whatever was typed is not sent, and the event differs from that
  // of a saved review. It needs no rating, unlike the submit button, which stays disabled while
  // the rating is missing or 0.
  const skip = () => {
    AnalyticsZAT.track("touch_reviewproduct_dropoff", { inr, sku });
    finish();
  };
  return (
    <ScreenView isKeyboardAware>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() => (
          <Form<FirstReview> initialValues={review} onSubmit={submit} subscription={{ values: true }}>
            {({ values, handleSubmit }) => (
              <FormFrame
                title={I18n.t("review_this_product")}
                footer={
                  <>
                    <PrimaryButton
                      title={I18n.t("submit_product_review")}
                      disabled={!values.rating}
                      onPress={() => void handleSubmit()}
                    />
                    <Button title={I18n.t("review_skip")} onPress={skip} style={styles.skip} />
                  </>
                }
              >
                <ReviewProductInfo product={product} shouldShowSeller={false} />
                <Field name="rating" component={RatingField} title={I18n.t("rate_this_product")} />
                <FirstCommentField kind="product_" />
                <FirstReviewEnd navigator={navigator} product={product} kind="product" />
              </FormFrame>
            )}
          </Form>
        )}
      </FeedbackView>
    </ScreenView>
  );
};

/**
 * The height of 44 gives the plain skip button a comfortable area to press.
 */
const styles = StyleSheet.create({
  skip: { alignItems: "center", justifyContent: "center", minHeight: 44 },
});
