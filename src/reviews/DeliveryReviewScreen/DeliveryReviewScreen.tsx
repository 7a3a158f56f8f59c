/*
 * Loads the deliveries of an order that can be reviewed and shows one card for each.
 * `useReviewables` runs the request, hands the answer to `setAnswer` and gives back the state and
 * error view that `FeedbackView` chooses by. The reasons and prompts come once for the whole
 * answer and are shared by the cards, as is the navigator.
 */
import { useMemo, useState } from "react";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { present } from "../../utils/present";
import { ReviewsType } from "../CustomerReviewsConstants";
import type { DeliveryReasons, ReviewableDelivery, ReviewableList } from "../ReviewRecords";
import { ReviewsService } from "../ReviewsService";
import { type OrderReviewParams, useReviewables } from "../useReviewables";
import { DeliveryReviewCard } from "./DeliveryReviewCard";
import { styles } from "./styles";

export interface DeliveryReviewScreenProps extends ScreenProps, OrderReviewParams {
  /**
   * Passed on with the request beside the order number.
   */
  shipmentNr?: string;
}

/** How an order came: each of its deliveries can have its stars. */
export const DeliveryReviewScreen: ScreenComponent = (props: DeliveryReviewScreenProps) => {
  // A shipment number left out becomes null in the request: order "N1" alone asks with `orderNr:
  // "N1", shipmentNr: null`.
  const { orderNumber, shipmentNr = null, singleReviewButton } = props;
  // Kept across renders and remade when `props.navigator` changes, so that the cards share one
  // wrapper. `EditableReview` counts on a second press getting no sheet from it.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  // Empty until the answer comes, so everything read from it has to cope with undefined.
  const [answer, setAnswer] = useState<ReviewableList<ReviewableDelivery> & { tags?: DeliveryReasons }>({});
  const { screenState, errorView } = useReviewables(
    ReviewsType.Delivery,
    props,
    () => ReviewsService.getReviewableDeliveries({ orderNr: orderNumber, shipmentNr }),
    setAnswer,
  );
  // The defaults let the lookups below work on an answer without prompts or reasons; the subtitle
  // is then left out.
  const { prompts = {}, tags = {} } = answer;
  return (
    <ScreenView>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={errorView}
      >
        {() => (
          <ScrollView offsetHeader="none" style={styles.screen}>
            {prompts.delivery_label_subtitle ? (
              <Text style={styles.subtitle}>{prompts.delivery_label_subtitle}</Text>
            ) : null}
            {present(answer.data).map((delivery) => (
              <DeliveryReviewCard
                key={delivery.shipmentNr}
                reviewableDelivery={delivery}
                reasons={tags}
                prompts={prompts}
                orderNumber={orderNumber}
                singleReviewButton={singleReviewButton}
                navigator={navigator}
              />
            ))}
          </ScrollView>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module is
// loaded.
DeliveryReviewScreen.options = () => ({
  topBar: { visible: true, title: { text: I18n.t("delivery_review_title") } },
});
