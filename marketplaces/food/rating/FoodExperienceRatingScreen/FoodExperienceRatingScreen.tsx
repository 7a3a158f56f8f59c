/*
 * Shows a sheet with the outlet, the time of the order and a row of stars. A star only notes its
 * number and closes the sheet; everything that follows happens in `leave`, which runs when the
 * overlay is dismissed or the screen unmounts, whichever comes first. It tells the opener, and if
 * a star was chosen, it tracks the click and opens the full rating. The choice is kept in refs, as
 * nothing on the sheet is drawn from it.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { StarButton } from "../../../../src/kit/StarButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodAnalytics } from "../../FoodAnalytics";
import { sheetStyles } from "../../menu/sheetStyles";
import type { FoodTodoRatingData } from "../../tracking/FoodHomeOrderStatusData";
import { showRatingScreen } from "../FoodRatingInfo/showRatingScreen";
import { formatPlacedAt } from "../formatPlacedAt";
import { ratingWords } from "../ratingWords";

export interface FoodExperienceRatingScreenProps extends ScreenProps {
  todoRating: FoodTodoRatingData;
  /** However the sheet closes. */
  onDismiss?: () => void;
}

/** Asks about the last meal. A star leads on to the whole rating. */
export function FoodExperienceRatingScreen(props: FoodExperienceRatingScreenProps) {
  const { navigator, todoRating, onDismiss } = props;
  // Renamed to the property names of RatedOrder, so that `leave` can pass them on as they are.
  const { orderNr, name: outletName, logoImage: outletImage, placedAt, rating } = todoRating;
  const sheet = useRef<OverlayHandle>(null);
  // 0 stands for no star, which means the sheet was closed without an answer.
  const chosen = useRef(0);

  const trackImpression = useEffectEvent(() => FoodAnalytics.trackRatingPopupImpression({ orderNr }));
  // Tracks each appearance the navigator reports. The effect event keeps orderNr out of the
  // dependencies, so a new order doesn't cause a new subscription.
  useEffect(() => {
    const subscription = navigator.onAppear(() => trackImpression());
    return () => subscription.remove();
  }, [navigator]);

  const rate = (stars: number) => {
    // The first star counts: a press on 4 and then on 2 while the sheet is closing leaves 4.
    chosen.current ||= stars;
    sheet.current?.close(true);
  };
  // A dismissal is usually followed by the unmount, and both call `leave`. Without this flag the
  // opener would hear of it twice and the rating would open twice.
  const hasLeft = useRef(false);
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    // Stands before the check for a star, because the opener is also told when nothing was chosen.
    onDismiss?.();
    if (chosen.current === 0) return;
    FoodAnalytics.trackRatingPopupClick({ orderNr, rating: chosen.current });
    showRatingScreen(chosen.current, { mode: "food", navigator, orderNr, outletName, outletImage, rating });
  };
  // A link takes the sheet away without closing it.
  const leaveWithSheet = useEffectEvent(leave);
  // The empty dependency list ties the cleanup to the unmount and not to each render. The effect
  // event still lets it call the latest `leave` with the current props.
  useEffect(() => () => leaveWithSheet(), []);
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_how_was_experience")}
      animationArbitraryHeight={400}
      contentContainerStyle={sheetStyles.sheet}
      onDismiss={leave}
    >
      {() => (
        <View style={[sheetStyles.content, styles.content]}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {I18n.t("food_how_was_experience")}
          </Text>
          <ImageCDN
            imageKey={outletImage}
            type="foodOutletBanner"
            resizeMode="cover"
            style={styles.picture}
          />
          <Text style={styles.name}>{outletName}</Text>
          <Text style={styles.time}>{formatPlacedAt(placedAt)}</Text>
          <View style={styles.stars}>
            {ratingWords.map((word, index) => (
              <StarButton key={word} index={index + 1} size={36} onPress={rate} />
            ))}
          </View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 8 },
  picture: { width: 88, height: 88, marginTop: 12, borderRadius: 44 },
  name: { fontSize: 16, fontWeight: "bold", color: "$foodChineseBlack" },
  time: { fontSize: 13, color: "$foodSlateGray" },
  stars: { flexDirection: "row", gap: 24, marginVertical: 16 },
});
