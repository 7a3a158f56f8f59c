/*
 * Draws the card for the meal: stars, pills about the food, pills for the ordered items and a
 * written review. It holds no state; the values come from choices, and each control hands only its
 * own field to choose. A new review also tells the parent through onReview, so that it can react
 * to the longer card.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ratingWords } from "../ratingWords";
import { Card } from "./Card";
import { MoreFeedback } from "./MoreFeedback";
import { Pills } from "./Pills";
import type { RatingCardProps } from "./RatingCardProps";

interface Props extends RatingCardProps {
  outletImage?: string;
  /** A review makes the card longer. */
  onReview: () => void;
}

export function FoodCard({ outletImage, onReview, ...props }: Props) {
  const { navigator, orderNr, outletName, rating, choices, choose } = props;
  // Items are chosen by hash. The hash stands as the code of a pill, so Pills can treat items and
  // remarks alike.
  const { foodRating, pills, selectedItemHashes, review } = choices;
  // 0 stars give the index -1 and thus no word, so the headline is left empty; 1 star takes the
  // first word.
  const word = ratingWords[foodRating - 1];
  return (
    <Card
      title={`${I18n.t("food_order_from")} ${outletName}`}
      headline={word ? I18n.t(word) : ""}
      renderPicture={() => <ImageCDN imageKey={outletImage} type="foodOutletLogo" style={styles.logo} />}
      stars={foodRating}
      onRate={(stars) => choose({ foodRating: stars })}
    >
      <Pills
        title={I18n.t("food_rating_what")}
        pills={rating.foodPillsOptions ?? []}
        chosen={pills}
        onChange={(chosen) => choose({ pills: chosen })}
      />
      <Pills
        title={I18n.t("food_rating_items")}
        pills={(rating.foodItemSuggestionsOptions ?? []).map(({ itemHash, itemName }) => ({
          code: itemHash,
          name: itemName,
        }))}
        chosen={selectedItemHashes}
        onChange={(chosen) => choose({ selectedItemHashes: chosen })}
      />
      <MoreFeedback
        {...{ navigator, orderNr, outletName, review }}
        mode="food"
        setReview={(text) => {
          onReview();
          choose({ review: text });
        }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ logo: { width: 52, height: 52, borderRadius: 10 } });
