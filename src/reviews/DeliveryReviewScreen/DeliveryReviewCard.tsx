/*
 * Shows a delivery with its date, saving status and products, and below them either a form or,
 * where it can't be reviewed, the frozen review. The hook useDeliverySaves holds status and review
 * and supplies the function that the form submits to. validate stands between the two: a submit
 * reaches the hook only when it finds nothing to object to.
 */
import { useState } from "react";
import { Form } from "react-final-form";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { HtmlView } from "../../kit/HtmlView";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { present } from "../../utils/present";
import { ReviewsType } from "../CustomerReviewsConstants";
import { ReviewProductList } from "../ReviewProductList";
import type { DeliveryReasons, ReviewableDelivery, ReviewPrompts } from "../ReviewRecords";
import { ReviewSubmissionStatus } from "../ReviewSubmissionStatus";
import { EditableReview } from "./EditableReview";
import { FrozenReview } from "./FrozenReview";
import { styles } from "./styles";
import { type DeliveryValues, startValues, useDeliverySaves } from "./useDeliverySaves";

interface Props {
  reviewableDelivery: ReviewableDelivery;
  reasons: DeliveryReasons;
  prompts: ReviewPrompts;
  orderNumber: string;
  singleReviewButton?: unknown;
  navigator: ScreenNavigator;
}

/** One delivery, and what the customer thinks of it. It saves itself. */
export function DeliveryReviewCard(props: Props) {
  const { reasons, prompts, orderNumber, singleReviewButton, navigator } = props;
  // State without a setter: the delivery of the first render stays, whatever the props bring
  // later. To show another one, the parent has to mount a new card, for example with another key.
  const [delivery] = useState(props.reviewableDelivery);
  const { review, status, oldRatingValue, reviewTrigger, startAgain, createDeliveryReview } =
    useDeliverySaves({
      delivery,
      orderNumber,
      singleReviewButton,
    });
  // Worked out once, so that the form gets the same object at each render. React Final Form goes
  // back to initialValues when they change, which could wipe out what the customer has just
  // chosen.
  const [initialValues] = useState(() => startValues(delivery.review));
  // The date above comes from the first item alone. Two or more items get the title in the plural;
  // one, or none, gets the singular.
  const items = present(delivery.items);
  const event = { oid: orderNumber, rtyp: ReviewsType.Delivery, rid: delivery.shipmentNr };

  // Any key in the result keeps the form from submitting. With a comment required, a rating of 4
  // and no tags give { tags: "none" } and nothing is sent; where none is required the result is
  // empty and the submit goes through. allowAutoSubmission has to be set in both cases, so good
  // values alone don't start a save.
  const validate = ({ rating, tags, allowAutoSubmission }: DeliveryValues) => ({
    ...(!rating && { rating: "none" }),
    ...(delivery.isCommentRequired && !tags?.length && { tags: "none" }),
    ...(!allowAutoSubmission && { allowAutoSubmission: "unchanged" }),
  });
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.grows}>
          <HtmlView value={items[0]?.estimatedDelivery} stylesheet={{ p: styles.date }} />
        </View>
        <ReviewSubmissionStatus
          isLoading={status.isRating}
          isDoneReviewing={status.isDoneReviewing}
          error={status.error}
        />
      </View>
      <ReviewProductList
        products={items}
        title={prompts[items.length > 1 ? "delivery_itemdesc_plural" : "delivery_itemdesc_sing"]}
        navigator={navigator}
        onShowFullList={() => AnalyticsZAT.track("touch_review_productlist", event)}
      />
      {delivery.isReviewable ? (
        <Form<DeliveryValues>
          initialValues={initialValues}
          validate={validate}
          onSubmit={(values, form) => void createDeliveryReview(values, form)}
        >
          {() => (
            <EditableReview
              navigator={navigator}
              reasons={reasons}
              prompts={prompts}
              isCommentRequired={delivery.isCommentRequired}
              oldRatingValue={oldRatingValue}
              onTrigger={(trigger) => {
                // Noted in a ref, which draws nothing anew and can be read at once by a save that
                // follows.
                reviewTrigger.current = trigger;
              }}
              startAgain={startAgain}
              onDropOff={() => AnalyticsZAT.track("touch_revieworder_dropoff", event)}
            />
          )}
        </Form>
      ) : (
        <FrozenReview delivery={{ ...delivery, review }} reasons={reasons} navigator={navigator} />
      )}
    </View>
  );
}
