/*
 * Draws a row of stars bound to a numeric field of the enclosing form, with an optional label and
 * a translated word for the score. The form holds the rating, so nothing is stored here: a press
 * writes the star to the field, and the next render derives the fill, the word and its colour from
 * the value read back. The marketplace decides the list of words, the filled icon and whether the
 * word stands above the stars or beside them.
 */
import type { ImageStyle, StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StarButton } from "../../kit/StarButton";
import { Text } from "../../kit/Text";
import { useFormField } from "../../kit/useFormField";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ReviewUtil } from "../ReviewUtil";

interface Props {
  /** The field's name. */
  id: string;
  label?: string;
  showRatingText?: boolean;
  /** Told the star once the form holds it. */
  onChange?: (rating: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  starContainerStyle?: StyleProp<ViewStyle>;
  starStyle?: StyleProp<ImageStyle>;
}

/**
 * Ordered from one star to five. The row maps over this list to draw its stars in either
 * marketplace, so its length sets how many there are, and `foodWords` has to stay as long.
 */
const words = ["rating_awful", "rating_bad", "rating_fair", "rating_good", "rating_superb"];
const foodWords = [
  "food_rating_very_bad",
  "food_rating_bad",
  "food_rating_average",
  "food_rating_good",
  "food_rating_amazing",
];

/** Five stars of the enclosing form, and what they mean in a word. */
export function FormRatingField(props: Props) {
  const { id, label, showRatingText, onChange, disabled, style, starContainerStyle, starStyle } = props;
  const { value, setValue } = useFormField<number>(id);
  const rating = value || 0;
  const isMain = Marketplace.isZarn();
  // A rating of 4 reads index 3, `rating_good` or `food_rating_good`. An unset field counts as 0
  // and reads index -1, which finds nothing and leaves the text empty.
  const word = (isMain ? words : foodWords)[rating - 1];
  const text = word ? I18n.t(word) : "";
  const { ratingStar, ratingStarFilled } = ThemeManager.icons;
  const press = (star: number) => {
    setValue(star);
    onChange?.(star);
  };
  return (
    <View style={[styles.field, style]}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      {showRatingText && !isMain ? (
        <Text aria-live="polite" style={styles.headline}>
          {text}
        </Text>
      ) : null}
      <View style={styles.row}>
        <View style={styles.stars}>
          {words.map((key, index) => {
            // With a rating of 3, indexes 0 to 2 are filled. On the main marketplace their icon
            // depends on the whole rating, so the filled stars all look alike.
            const isFilled = rating > index;
            const filled = isMain ? ReviewUtil.reviewStar(rating) : ratingStarFilled();
            return (
              <StarButton
                key={key}
                index={index + 1}
                size={32}
                source={isFilled ? filled : ratingStar()}
                disabled={disabled}
                style={[styles.star, starContainerStyle]}
                starStyle={starStyle}
                onPress={press}
              />
            );
          })}
        </View>
        {showRatingText && isMain ? (
          <Text aria-live="polite" style={[styles.text, { color: ReviewUtil.reviewColor(rating, "rating") }]}>
            {text}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The least width of `text` keeps the stars from shifting between short words.
 */
const styles = StyleSheet.create({
  field: { gap: 12 },
  label: { fontSize: 14, fontWeight: "600" },
  headline: { fontSize: 32, fontWeight: "bold", textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  stars: { flex: 1, flexDirection: "row", justifyContent: "space-between" },
  star: { alignItems: "center", justifyContent: "center", minWidth: 40, minHeight: 44 },
  text: { minWidth: 64, fontSize: 14, fontWeight: "bold" },
});
