/*
 * Lays out how a seller does as cards: the rating, the customers, one for each badge and a wide
 * one for all the metrics together. A card that can be pressed hands its ids to
 * showRatingOverlayInfo, which finds their explanations among the profile's tooltips and opens
 * them in an overlay. The customers card has nothing to explain and can't be pressed.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ReviewUtil } from "../../reviews/ReviewUtil";
import type { SellerProfileData } from "../../reviews/SellerProfileData";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { getScoreRating } from "../../utils/getScoreRating";
import { present } from "../../utils/present";
import { PercentBar } from "../PercentBar";
import { styles } from "./styles";

interface Props {
  profile: SellerProfileData;
  partnerCode: string;
  navigator: ScreenNavigator;
}

/** How the seller does. What a card means is told where it is pressed. */
export function SellerCards({ profile, partnerCode, navigator }: Props) {
  const { rating = {}, uniqueCustomers, tooltips } = profile;
  // Both lists go through present, as entries can be null and the list itself can be missing. The
  // counts below, for the wide badge and for the metrics card, rest on the cleared lists.
  const badges = present(profile.badgesNew);
  const metrics = present(profile.partnerMetric);

  // Takes a list because the metrics card stands for several entries at once. With ids a and b and
  // a tooltip for b alone, "a,b" is tracked and the overlay shows just b. The entries keep the
  // order of the tooltips, not that of the ids.
  const showRatingOverlayInfo = (ids: readonly (string | undefined)[]) => {
    const eventAction = "touch_seller_infos_tooltip";
    Analytics.trackTouch({ eventAction });
    AnalyticsZAT.track(eventAction, { pac: partnerCode, wn: ids.join(",") });
    const ratingModal = present(tooltips).filter(({ id }) => ids.includes(id));
    // Without an explanation no empty overlay opens, but the press has been tracked by then.
    if (ratingModal.length === 0) return;
    void navigator.showOverlay({ screen: "zarn.SellerRatingInfoScreen", passProps: { ratingModal } });
  };

  return (
    <View style={styles.cards}>
      <Card onPress={() => showRatingOverlayInfo([rating.id])}>
        <Text style={styles.cardTitle}>{I18n.t("seller_rating")}</Text>
        <SellerRating rating={rating} />
      </Card>
      <Card>
        <Text style={styles.cardTitle}>{I18n.t("customers")}</Text>
        {uniqueCustomers ? <Text style={styles.figure}>{uniqueCustomers}</Text> : null}
        <Text style={styles.small}>
          {I18n.t(uniqueCustomers ? "nb_customers_in_90_days" : "no_customers_message")}
        </Text>
      </Card>
      {badges.map(({ id, title, icon }, index) => {
        // The last of an odd number has the row to itself.
        const isWide = index % 2 === 0 && index === badges.length - 1;
        // With three badges the last has index 2, which is even, so it is wide. With four the last
        // has index 3 and none is wide. A single badge, at index 0, is wide as well.
        return (
          <Card key={id} isWide={isWide} onPress={() => showRatingOverlayInfo([id])}>
            <View style={styles.badge}>
              <Image
                source={icon || ThemeManager.icons.badge()}
                resizeMode="contain"
                style={styles.badgeIcon}
              />
              <View style={styles.texts}>
                <Text style={styles.badgeTitle}>{title}</Text>
                {isWide && <Text style={styles.small}>{I18n.t("explain_performance_badges")}</Text>}
              </View>
            </View>
          </Card>
        );
      })}
      {metrics.length > 0 && (
        <Card isWide onPress={() => showRatingOverlayInfo(metrics.map(({ id }) => id))}>
          {metrics.map(({ id, title, value = 0 }) => {
            // Coloured on the "performance" scale and not the "rating" one, since the value is a
            // percentage and not a number of stars.
            const color = ReviewUtil.reviewColor(value, "performance");
            return (
              <View key={id} style={styles.metric}>
                <Text style={styles.metricTitle}>{title}</Text>
                <PercentBar value={value} color={color} barHeight={6} />
              </View>
            );
          })}
        </Card>
      )}
    </View>
  );
}

function SellerRating({ rating }: { rating: NonNullable<SellerProfileData["rating"]> }) {
  const { partnerRating, positiveSellerRating } = rating;
  // Returns before the share of good ratings, so without a rating that share isn't shown either.
  // SellerScore differs here: it shows the share next to its message.
  if (!amountOf(partnerRating)) return <Text style={styles.small}>{I18n.t("no_seller_rating_message")}</Text>;
  return (
    <>
      <View style={styles.rating}>
        <Text style={styles.figure}>{getScoreRating(partnerRating)}</Text>
        <Image source={ReviewUtil.reviewStar(partnerRating)} style={styles.star} />
      </View>
      {positiveSellerRating ? (
        <Text style={styles.small}>
          <Text style={styles.strong}>{I18n.t("rating_value_percent", { value: positiveSellerRating })}</Text>{" "}
          {I18n.t("positive_ratings")}
        </Text>
      ) : null}
    </>
  );
}

interface CardProps {
  isWide?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

/**
 * Without onPress the card is a plain view, so it neither reacts to a press nor counts as a
 * button.
 */
function Card({ isWide, onPress, children }: CardProps) {
  // The wide style comes second so that it wins over the normal card's.
  const style = [styles.card, isWide && styles.wideCard];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={style}>
      {children}
    </Touchable>
  );
}
