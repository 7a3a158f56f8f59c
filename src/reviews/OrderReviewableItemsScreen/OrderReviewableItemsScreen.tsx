/*
 * Lists the items of one order that can be reviewed and opens the review form for the one chosen.
 * `useAPI` loads them by order number and supplies the state and message from which `FeedbackView`
 * shows a loader, an error with a retry, or the content. The form gets `load` as its success
 * callback, so a posted review fetches the list again, and once no items come back an empty view
 * takes its place. The marketplace alters only the styling.
 */
import { useMemo } from "react";
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Marketplace } from "../../marketplace/Marketplace";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { OrderItem } from "../../orders/OrderItem";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReviewsService } from "../ReviewsService";

export interface OrderReviewableItemsScreenProps extends ScreenProps {
  /**
   * The one argument of the request that fills the screen.
   */
  orderNumber: string;
}

/** The items of an order that wait for a review of the first generation, one by one. */
export const OrderReviewableItemsScreen: ScreenComponent = (props: OrderReviewableItemsScreenProps) => {
  // Wrapped once for each navigator, so renders caused by loading keep the same wrapper and do not
  // make a fresh one.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  // The fourth entry is skipped by the bare comma. `load`, the fifth, serves both the retry button
  // and the return from a posted review.
  const [answer, screenState, message, , load] = useAPI(ReviewsService.getReviewableItems, props.orderNumber);
  // There is no answer until the request succeeds, so the list is settled here and the content
  // below can count on an array.
  const items = present(answer?.items);
  // Daily styles are laid over the shared ones and win where both set a property: `dailyText`
  // turns the weight to bold but keeps the font size of 12.
  const isDaily = Marketplace.isDaily();
  // The content is passed as a function, which leaves it to `FeedbackView` when to build it. The
  // list is empty before an answer too, so the check for an empty one belongs inside: by itself it
  // can't tell a list still loading from an order with nothing left to review.
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: () => void load() }}
      >
        {() =>
          items.length === 0 ? (
            <EmptyView
              image={ThemeManager.images.reviewSuccess}
              title={I18n.t("review_nothing_title")}
              message={I18n.t("review_nothing_message")}
            />
          ) : (
            <ScrollView offsetHeader="none" style={styles.screen}>
              {items.map((product) => (
                <View key={product.purchaseItemNr} style={[styles.card, isDaily && styles.dailyCard]}>
                  <OrderItem item={product} isClickable={false} showQuantity={false} style={styles.item} />
                  <Button
                    title={I18n.t("review_purchase_button")}
                    onPress={() =>
                      void navigator.push({
                        screen: "zarn.ReviewPurchaseFormScreen",
                        passProps: { product, onReviewSuccess: () => void load() },
                      })
                    }
                    renderBefore={() => <Image source={ThemeManager.icons.review()} style={styles.icon} />}
                    style={[styles.button, isDaily && styles.dailyButton]}
                    textStyle={[styles.text, isDaily && styles.dailyText]}
                  />
                </View>
              ))}
            </ScrollView>
          )
        }
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so that the title is translated when the options are asked for and not when the
// module loads.
OrderReviewableItemsScreen.options = () => ({ topBar: { title: { text: I18n.t("review_this_order") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  card: {
    padding: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  dailyCard: { marginTop: 10, marginHorizontal: "$edgeSpacing", borderRadius: 5 },
  item: { paddingHorizontal: 0, paddingTop: 0, borderBottomWidth: 0 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: "$lightBlueColor",
  },
  dailyButton: { borderWidth: 1, borderColor: "$zarnGrey3", backgroundColor: "$whiteColor" },
  icon: { width: 16, height: 16 },
  text: { fontSize: 12, fontWeight: "normal", color: "$accentColor" },
  dailyText: { fontWeight: "bold", color: "$steelColor" },
});
