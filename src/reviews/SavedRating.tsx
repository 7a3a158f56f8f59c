import { View } from "react-native";
import { I18n } from "../i18n/I18n";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ProductRating } from "./ProductRating";

interface Props {
  /** What the stars are for. */
  title: string;
  rating?: number;
  /** Absent where the review stays as it is. */
  onEdit?: () => void;
}

/** The stars that a customer has given, with the way to think again. */
export const SavedRating = ({ title, rating, onEdit }: Props) => (
  <>
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("reviews_feedback_title")}
      </Text>
      <Button
        title={I18n.t("review_submission_edit_review")}
        onPress={onEdit}
        style={styles.edit}
        textStyle={styles.link}
      />
    </View>
    <View style={styles.row}>
      <Text>{title}</Text>
      <ProductRating rating={rating} />
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { fontSize: 16, fontWeight: "bold" },
  edit: { minWidth: 0 },
  link: { color: "$accentColor", textDecorationLine: "underline" },
});
