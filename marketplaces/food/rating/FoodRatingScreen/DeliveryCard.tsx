/*
 * Draws the card on which the customer rates how the order came. It keeps no state of its own:
 * stars, pills and review are read from the choices handed in, and each change goes back through
 * choose as a partial record. The heading follows from the stars and the rider's name, and the
 * fields for more detail appear once there is a star.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { ratingWords } from "../ratingWords";
import { Card } from "./Card";
import { MoreFeedback } from "./MoreFeedback";
import { Pills } from "./Pills";
import type { RatingCardProps } from "./RatingCardProps";

/** Speaks of the rider by name where the name is known. */
function wordsFor(stars: number, rider: string | undefined): { title?: string; headline: string } {
  // Stars count from 1 and the words from 0. With 2 stars the second word is taken; with 0 the
  // index is -1, which finds nothing, so the questions below are asked instead.
  const word = ratingWords[stars - 1];
  if (word) {
    const title = rider ? `${I18n.t("food_delivery_by")} ${rider}` : I18n.t("food_delivery_experience");
    return { title, headline: I18n.t(word) };
  }
  // Not rated yet: a known name becomes the headline under the question. Without a name the
  // question itself is the headline and there is no title.
  if (rider) return { title: I18n.t("food_delivery_rating_by"), headline: rider };
  return { headline: I18n.t("food_how_was_delivery") };
}

export function DeliveryCard({ navigator, orderNr, outletName, rating, choices, choose }: RatingCardProps) {
  const { deliveryRating, deliveryPills, deliveryReview } = choices;
  return (
    <Card
      {...wordsFor(deliveryRating, rating.deliveryRatingMetadata?.riderName)}
      renderPicture={() => <Image source={ThemeManager.icons.ratingDriver()} style={styles.rider} />}
      stars={deliveryRating}
      onRate={(stars) => choose({ deliveryRating: stars })}
    >
      {deliveryRating > 0 ? (
        <>
          <Pills
            title={I18n.t("food_rating_what")}
            pills={rating.deliveryPillsOptions ?? []}
            chosen={deliveryPills}
            onChange={(chosen) => choose({ deliveryPills: chosen })}
          />
          <MoreFeedback
            {...{ navigator, orderNr, outletName }}
            mode="delivery"
            review={deliveryReview}
            setReview={(text) => choose({ deliveryReview: text })}
          />
        </>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ rider: { width: 44, height: 44 } });
