/*
 * Shows one order as four scrolling blocks: header, information, dishes and summary.
 * `useOrderDetails` holds the order, the loading state and the message, and the blocks get the
 * order handed down, so a poll or a new rating redraws them from one place. `FeedbackView` is
 * given the state and the message, with `reload` as the action of its error button. A submitted
 * rating goes both into the held order and to the opener.
 */
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { usePushOnce } from "../../../../src/navigation/usePushOnce";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { HeaderBlock } from "./HeaderBlock";
import { InformationBlock } from "./InformationBlock";
import { ItemsBlock } from "./ItemsBlock";
import { SummaryBlock } from "./SummaryBlock";
import { useHelpButton } from "./useHelpButton";
import { useOrderDetails } from "./useOrderDetails";

export interface FoodMyOrderDetailsScreenProps extends ScreenProps {
  orderNumber: string;
  /** Opened from the page that follows the order. */
  hideTracking?: boolean;
  /** The opener shows the rating, too. */
  onSubmitFeedback?: (rating: FoodOrderRatingData) => void;
}

/** All about one order. */
export const FoodMyOrderDetailsScreen: ScreenComponent = (props: FoodMyOrderDetailsScreenProps) => {
  const { orderNumber, hideTracking = false, onSubmitFeedback } = props;
  const { order, screenState, message, reload, setRating } = useOrderDetails(orderNumber);
  // The help button and the blocks share this one wrapped navigator; `props.navigator` itself is
  // not passed on.
  const navigator = usePushOnce(props.navigator);
  // Called also while `order` is still undefined, since a hook can't stand behind a condition.
  useHelpButton(navigator, orderNumber, order);

  const submitFeedback = (rating: FoodOrderRatingData) => {
    // Updates this page's own order, so a rating with `isRateable: false` takes the question out
    // of the header at once.
    setRating(rating);
    onSubmitFeedback?.(rating);
  };
  // Takes the order as an argument because it is called only once there is one; the blocks
  // therefore need no check for a missing order.
  const blocksOf = (data: FoodOrderDetailsData) => [
    section({
      renderItem: () => (
        <HeaderBlock
          order={data}
          navigator={navigator}
          hideTracking={hideTracking}
          onSubmitFeedback={submitFeedback}
        />
      ),
    }),
    section({ renderItem: () => <InformationBlock order={data} /> }),
    section({ renderItem: () => <ItemsBlock order={data} /> }),
    section({ renderItem: () => <SummaryBlock order={data} navigator={navigator} /> }),
  ];
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{
          message,
          buttonAction: reload,
          renderChildren: hideTracking ? () => <View style={styles.underError} /> : undefined,
        }}
      >
        {() =>
          order ? (
            <CompoundFlatList
              compoundData={blocksOf(order)}
              offsetHeader="none"
              isKeyboardAware
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="always"
              contentContainerStyle={styles.content}
            />
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so that the title is translated when the options are asked for and not when the
// module loads.
FoodMyOrderDetailsScreen.options = () => ({ topBar: { title: { text: I18n.t("food_order_details") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 16" },
  underError: { height: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 8) },
});
