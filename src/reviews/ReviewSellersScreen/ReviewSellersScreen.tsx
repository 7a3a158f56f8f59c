/*
 * Loads the sellers of an order and lets the customer review the first of them. The loaded list is
 * split into the current seller, who fills the form or the read-only view, and the others still
 * without a review. Submitting sends the form's values, puts the returned review into the seller
 * and switches to the read-only view, where the remaining sellers are offered. Choosing one of
 * those pushes this screen again for that seller. Edits and saves also tell the back button which
 * state the form is in.
 */
import { useMemo, useRef, useState } from "react";
import { Form } from "react-final-form";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { ReviewsType } from "../CustomerReviewsConstants";
import { FormFrame } from "../FormFrame";
import { MoreToReview } from "../MoreToReview";
import { Poster } from "../Poster";
import { ReviewContactSupport } from "../ReviewContactSupport";
import { ReviewNote } from "../ReviewNote";
import type { ReviewableSeller, ReviewPrompts } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { ReviewUtil } from "../ReviewUtil";
import { SavedRating } from "../SavedRating";
import { SuccessBanner } from "../SuccessBanner";
import { BackButtonActionType, useBackButton } from "../useBackButton";
import { type OrderReviewParams, useReviewables } from "../useReviewables";
import { SellerCard } from "./SellerCard";
import { SellerReviewFields } from "./SellerReviewFields";
import { type SellerReviewValues, validateSellerReview, valuesOf } from "./sellerReviewForm";

export interface ReviewSellersScreenProps extends ScreenProps, OrderReviewParams {
  /** The seller to begin with; the order's first without it. */
  idPartner?: string;
}

const kind = ReviewsType.Seller;

/** What a customer thinks of those who sold the order's products, one after the other. */
export const ReviewSellersScreen: ScreenComponent = (props: ReviewSellersScreenProps) => {
  const { orderNumber, idPartner = null, singleReviewButton } = props;
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const displayName = useAppSelector(({ customer }) =>
    ReviewUtil.displayName(customer.firstName, customer.lastName),
  );
  // Undefined until the list has arrived, and afterwards too if the list is empty; in both cases
  // no form is drawn.
  const [seller, setSeller] = useState<ReviewableSeller>();
  const [restOfSellers, setRestOfSellers] = useState<readonly ReviewableSeller[]>([]);
  const [prompts, setPrompts] = useState<ReviewPrompts>({});
  const [editMode, setEditMode] = useState(true);
  const [isDoneReviewing, setDoneReviewing] = useState(false);
  const [toastMessage, setToastMessage] = useState("");
  // The last counted edit, sent along with the submit event. It is a ref because nothing on the
  // screen shows it, so changing it needs no render.
  const reviewTrigger = useRef("");
  const changeBackButtonOptions = useBackButton(navigator);

  const { screenState, errorView } = useReviewables(
    kind,
    props,
    () => ReviewsService.getReviewableSellers({ orderNr: orderNumber, idPartner }),
    ({ data, prompts: texts = {} }) => {
      const [first, ...others] = present(data);
      setSeller(first);
      // Sellers who already have a review are dropped, so the list and its count cover those still
      // open.
      setRestOfSellers(others.filter(({ review }) => !review));
      // The form opens at once only for a reviewable seller without a review. One with a review
      // starts read-only, and so does one who can't be reviewed.
      setEditMode(Boolean(first?.isReviewable && !first.review));
      setPrompts(texts);
    },
  );
  const review = seller?.review;
  // Keyed on the review, so the form gets the same initial values from render to render and keeps
  // what is typed. A saved review brings new ones, from which a later edit begins.
  const initialValues = useMemo(() => valuesOf(review), [review]);
  const eventOf = (rid?: string) => ({ oid: orderNumber, rtyp: kind, rid });

  // isAsDescribed is taken out because it only serves the form; the request carries the answer per
  // product in lines.
  const submit = async ({ isAsDescribed, ...values }: SellerReviewValues) => {
    if (!seller) return;
    // The banner and the toast of an earlier attempt go before the new one starts, so that neither
    // stands beside a different result.
    setDoneReviewing(false);
    setToastMessage("");
    const sent = { ...eventOf(seller.idPartner), tgr: reviewTrigger.current, abc: singleReviewButton };
    AnalyticsZAT.track("touch_revieworder_submit", sent);
    const request = { ...values, displayName, orderNr: orderNumber, idPartner: seller.idPartner };
    try {
      const { data } = await ReviewsService.createSellerReview(request);
      // The seller's other fields stay and the server's review is put in. From then on review is
      // set, which brings up the saved rating and the remaining sellers.
      setSeller({ ...seller, review: data });
      setEditMode(false);
      setDoneReviewing(true);
      changeBackButtonOptions(BackButtonActionType.SavedChanges);
    } catch {
      // Edit mode and the form's values are left as they are, so the customer can send again.
      setToastMessage(I18n.t("review_error_message"));
    }
  };
  const onEdit = (trigger?: string) => {
    // Edits without a trigger keep the earlier one: stars and then a comment still submit as
    // "rating".
    reviewTrigger.current = trigger ?? reviewTrigger.current;
    changeBackButtonOptions(BackButtonActionType.UnsavedChanges);
  };
  const reviewAnother = (other: ReviewableSeller) => {
    AnalyticsZAT.track("touch_review_more", eventOf(other.idPartner));
    // Pushes a further screen instead of swapping the seller here, so the review just finished
    // stays underneath and the new screen loads its own list.
    void navigator.push({
      screen: "zarn.ReviewSellersScreen",
      passProps: { orderNumber, idPartner: other.idPartner, reviewEntryPoint: "reviewSeller" },
    });
  };
  // Gives the current seller's card and those of the remaining sellers the same props, with events
  // that name the seller of the card in question.
  const cardOf = (one: ReviewableSeller) => ({
    seller: one,
    prompts,
    navigator,
    onShowFullList: () => AnalyticsZAT.track("touch_review_productlist", eventOf(one.idPartner)),
  });

  // Drawn when edit mode is off. The note appears only without a review, and the remaining sellers
  // only with one, so nobody is sent on before this seller is done. Editing is offered only while
  // the seller is reviewable.
  const readOnly = (shown: ReviewableSeller) => (
    <>
      {review ? (
        <>
          <SavedRating
            title={I18n.t("reviews_feedback_seller_rating_title")}
            rating={review.rating}
            onEdit={shown.isReviewable ? () => setEditMode(true) : undefined}
          />
          {review.comment ? (
            <>
              <Text>{`${review.comment}\uFE0F`}</Text>
              <Poster label="posted_as" displayName={review.displayName} isAnonymous={review.isAnonymous} />
            </>
          ) : null}
        </>
      ) : null}
      {!review && shown.reviewNote ? <ReviewNote text={shown.reviewNote} /> : null}
      {shown.isContactSupport ? <ReviewContactSupport navigator={navigator} /> : null}
      {review && restOfSellers.length > 0 ? (
        <MoreToReview
          title={I18n.t("review_submission_more_sellers_title")}
          subtitle={I18n.t("review_submission_more_sellers_subtitle", { count: restOfSellers.length })}
        >
          {restOfSellers.map((other) => (
            <SellerCard key={other.idPartner} {...cardOf(other)} onPress={() => reviewAnother(other)} />
          ))}
        </MoreToReview>
      ) : null}
    </>
  );

  // The toast sits outside the FeedbackView, so it doesn't depend on what the form area is
  // showing.
  return (
    <ScreenView isKeyboardAware>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={errorView}
      >
        {() =>
          seller?.idPartner ? (
            <Form<SellerReviewValues>
              initialValues={initialValues}
              validate={(values) => validateSellerReview(values, seller)}
              onSubmit={submit}
              subscription={{ values: true }}
            >
              {({ values }) => (
                <FormFrame footer={editMode ? <FormSubmitButton title={I18n.t("submit_review")} /> : null}>
                  {isDoneReviewing ? <SuccessBanner /> : null}
                  <SellerCard {...cardOf(seller)} lines={values.lines} />
                  {editMode ? (
                    <SellerReviewFields
                      navigator={navigator}
                      seller={seller}
                      prompts={prompts}
                      displayName={displayName}
                      event={eventOf(seller.idPartner)}
                      onEdit={onEdit}
                    />
                  ) : (
                    readOnly(seller)
                  )}
                </FormFrame>
              )}
            </Form>
          ) : null
        }
      </FeedbackView>
      {toastMessage ? (
        <Toast message={toastMessage} position="top" isErrorMessage onHide={() => setToastMessage("")} />
      ) : null}
    </ScreenView>
  );
};
ReviewSellersScreen.options = () => ({
  topBar: { title: { text: I18n.t("seller_review_title") } },
  bottomTabs: { visible: false, drawBehind: true },
});
