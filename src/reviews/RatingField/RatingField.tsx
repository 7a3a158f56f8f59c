/*
 * Draws a title over five stars for a form's field binding. The value comes in through `input` and
 * a press goes to `input.onChange`, so the stars change only when the form passes a new value.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { FieldBinding } from "../../kit/FieldBinding";
import { StarButton } from "../../kit/StarButton";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  title: string;
  input: Pick<FieldBinding<number>["input"], "value" | "onChange">;
  style?: StyleProp<ViewStyle>;
}

/** Five stars, for the `<Field>` of a form. */
export function RatingField({ title, input, style }: Props) {
  const { ratingStar, ratingStarFilled } = ThemeManager.icons;
  // A value of 3 fills stars 1 to 3. An undefined value becomes NaN, which is never at least 1, so
  // no star is filled.
  return (
    <View style={[styles.field, style]}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.stars}>
        {[1, 2, 3, 4, 5].map((star) => (
          <StarButton
            key={star}
            index={star}
            size={36}
            source={Number(input.value) >= star ? ratingStarFilled() : ratingStar()}
            onPress={input.onChange}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 14, paddingVertical: 16 },
  title: { fontSize: 17, fontWeight: "bold", textAlign: "center" },
  stars: { flexDirection: "row", justifyContent: "center", gap: 16 },
});
