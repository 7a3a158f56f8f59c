/*
 * Collects words and photos for a product whose star rating has been saved already. Stars and
 * review take separate paths: a changed star goes out at once through saveStar, while the form's
 * values go out together with the display name through saveReview. A successful submit and the
 * Done button both end in finish, which closes the modal and then opens the success overlay. A
 * failed submit keeps the form in place under an error toast.
 */
import { useMemo, useRef, useState } from "react";
import { Form } from "react-final-form";
import { I18n } from "../../i18n/I18n";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Toast } from "../../kit/Toast";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { useIsHere } from "../../utils/useIsHere";
import { FormFrame } from "../FormFrame";
import { ProductReviewFields } from "../ProductReviewFields";
import { type ProductReviewValues, validateProductReview } from "../productReviewForm";
import { ReminderProduct } from "../ReminderProduct";
import type { ReviewReminderItem } from "../ReviewRecords";
import { ReviewUtil } from "../ReviewUtil";
import { referenceOf, trackReminder } from "../reminderEvent";
import { useProductReviewSaves } from "../useProductReviewSaves";

export interface ReviewReminderFullScreenProps extends ScreenProps {
  item: ReviewReminderItem;
  /** It is saved already. */
  rating: number;
}

/** Room for words and photos, after the stars. */
export const ReviewReminderFullScreen: ScreenComponent = (props: ReviewReminderFullScreenProps) => {
  const { item, rating } = props;
  // Memoized so that the wrapper, with whatever it remembers, lives as long as the navigator does.
  // The fields get this one, while finish calls props.navigator itself.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  const displayName = useAppSelector(({ customer }) =>
    ReviewUtil.displayName(customer.firstName, customer.lastName),
  );
  const [isLoading, setLoading] = useState(false);
  const [showToastMessage, setShowToastMessage] = useState(false);
  // A ref changes at once, where state would wait for the next render, so a second call of finish
  // in between is stopped.
  const hasFinished = useRef(false);
  const isHere = useIsHere();
  const { star, saveStar, saveReview } = useProductReviewSaves({
    isRating: false,
    isDoneRating: true,
    error: false,
  });
  // State without a setter hands the form the same object on every render. A new literal would
  // bring a new imagesToUpload array, which the form would take for changed initial values and
  // reset what was typed.
  const [initialValues] = useState<ProductReviewValues>({
    rating,
    title: "",
    comment: "",
    isAnonymous: false,
    imagesToUpload: [],
  });

  const rate = async (value: number) => {
    // The event is counted only when saveStar resolves to something truthy.
    if (await saveStar(value, referenceOf(item))) trackReminder("touch_fullreviewreminder_rating", item);
  };
  const finish = async () => {
    // Who has closed the form meanwhile is somewhere else.
    if (hasFinished.current || !isHere()) return;
    // Set before the await, so that a press during the dismissal can't open the success overlay
    // twice.
    hasFinished.current = true;
    await props.navigator.dismissModal();
    void props.navigator.showOverlay({ screen: "zarn.ReviewReminderSuccessScreen", passProps: { item } });
  };
  const submit = async (values: ProductReviewValues) => {
    setLoading(true);
    setShowToastMessage(false);
    try {
      // Tracking and closing wait for this save; if it throws, both are skipped and the toast
      // appears instead.
      await saveReview({ ...values, displayName }, referenceOf(item));
      trackReminder("touch_fullreviewreminder_review", item);
      await finish();
    } catch {
      setShowToastMessage(true);
    }
    // Reached after success and failure alike, which makes the Done button usable again.
    setLoading(false);
  };
  const done = () => {
    trackReminder("touch_fullreviewreminder_donebutton", item);
    void finish();
  };
  return (
    <ScreenView isKeyboardAware>
      <Form<ProductReviewValues>
        initialValues={initialValues}
        validate={validateProductReview}
        onSubmit={submit}
      >
        {() => (
          <FormFrame
            footer={
              <>
                <FormSubmitButton title={I18n.t("submit_review")} />
                <PrimaryButton isOutlined title={I18n.t("common_done")} disabled={isLoading} onPress={done} />
              </>
            }
          >
            <ReminderProduct item={item} />
            <ProductReviewFields
              navigator={navigator}
              displayName={displayName}
              isLoading={isLoading}
              star={star}
              onRate={(value) => void rate(value)}
            />
          </FormFrame>
        )}
      </Form>
      {showToastMessage ? (
        <Toast
          message={I18n.t("review_error_message")}
          position="top"
          isErrorMessage
          onHide={() => setShowToastMessage(false)}
        />
      ) : null}
    </ScreenView>
  );
};
ReviewReminderFullScreen.options = () => ({
  topBar: { visible: true, title: { text: I18n.t("review_reminder_screen_title") } },
});
