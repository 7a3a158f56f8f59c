/*
 * Shows the rating screen and leaves its data to useRating, which saves the pressed star first.
 * FeedbackView gets the state of that save, with a retry for a failure. In food mode the meal's
 * card comes first and the delivery's may follow; in delivery mode a header with the outlet and
 * the time stands above the delivery's card. Both cards change the same choices, and the button at
 * the foot submits them together.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { ScrollView, type ScrollViewHandle } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodAnalytics } from "../../FoodAnalytics";
import type { FoodOrderRatingData } from "../../FoodOrderRatingData";
import { sheetStyles } from "../../menu/sheetStyles";
import { formatPlacedAt } from "../formatPlacedAt";
import { DeliveryCard } from "./DeliveryCard";
import { FoodCard } from "./FoodCard";
import { useRating } from "./useRating";

export interface FoodRatingScreenProps extends ScreenProps {
  orderNr: string;
  outletName?: string;
  /** A key of the picture service. */
  outletImage?: string;
  /** The star that the customer pressed to come here. */
  selectedRating: number;
  /**
   * What was said before. It goes along with the new star in the first save, so that earlier
   * remarks aren't left out of it.
   */
  oldRatingData?: FoodOrderRatingData;
  /**
   * Decides which rating selectedRating stands for, and whether the meal's card is drawn.
   */
  mode: "food" | "delivery";
  /**
   * Called after each save that succeeds, with the server's record: first for the star alone, and
   * again when the rest is handed in.
   */
  onSubmitFeedback?: (rating: FoodOrderRatingData) => void;
}

/** What the customer has to say about a meal, or about how it came. */
export const FoodRatingScreen: ScreenComponent = (props: FoodRatingScreenProps) => {
  const { navigator, orderNr, outletName = "", outletImage, mode } = props;
  const { screenState, message, rating, choices, hidesDelivery, choose, submit, retry } = useRating(props);
  const scroll = useRef<ScrollViewHandle>(null);

  // An effect event sees the current orderNr and mode, so the effect needn't list them and doesn't
  // subscribe anew when they change.
  const trackImpression = useEffectEvent(() => FoodAnalytics.trackRatingImpression({ orderNr, mode }));
  // Counts each appearance and not just the first, so that going away and coming back makes two
  // impressions.
  useEffect(() => {
    const subscription = navigator.onAppear(() => trackImpression());
    return () => subscription.remove();
  }, [navigator]);

  // Only an explicit true asks about the delivery. Missing metadata, as before the first save has
  // answered, counts as no. Even with permission, hidesDelivery can take the card away.
  const isDeliveryAsked = rating.deliveryRatingMetadata?.deliveryRatingAllowed === true && !hidesDelivery;
  const shared = { navigator, orderNr, outletName, rating, choices, choose };
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView state={screenState} offsetHeader="none" errorView={{ message, buttonAction: retry }}>
        {() => (
          <>
            {mode === "delivery" ? (
              <View style={styles.header}>
                <ImageCDN imageKey={outletImage} type="foodOutletLogo" style={styles.logo} />
                <View style={styles.texts}>
                  <Text style={styles.name}>{outletName}</Text>
                  <Text style={styles.time}>{formatPlacedAt(rating.placedAt)}</Text>
                </View>
              </View>
            ) : null}
            <ScrollView
              ref={scroll}
              offsetHeader="none"
              style={styles.screen}
              contentContainerStyle={styles.content}
            >
              {mode === "food" ? (
                <FoodCard
                  {...shared}
                  outletImage={outletImage}
                  onReview={() => scroll.current?.scrollViewRef?.scrollToEnd()}
                />
              ) : null}
              {isDeliveryAsked ? <DeliveryCard {...shared} /> : null}
            </ScrollView>
            <View style={styles.footer}>
              <PrimaryButton
                title={I18n.t("food_rating_submit")}
                onPress={() => void submit()}
                style={sheetStyles.primary}
              />
            </View>
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
};
// A function, so that the title is translated when the options are asked for and not when the
// module loads.
FoodRatingScreen.options = () => ({ topBar: { title: { text: I18n.t("food_rating_title") } } });

const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  logo: { width: 44, height: 44, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, fontWeight: "bold", color: "$foodChineseBlack" },
  time: { fontSize: 13, color: "$foodSlateGray" },
  content: { gap: 12, padding: "$edgeSpacing" },
  footer: {
    padding: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
    backgroundColor: "$whiteColor",
  },
});
