/*
 * Turns the saved values of a review into titled pills. It walks the reasons on offer for the
 * stars, so these set the order, and a value from the other side is left out: "late" shows no pill
 * beside five stars.
 */
import { View } from "react-native";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { DeliveryReasons, DeliveryReview } from "../ReviewRecords";
import { qualityOf } from "./starQuality";

interface Props {
  review: DeliveryReview;
  reasons: DeliveryReasons;
}

/** The chosen reasons, as far as they fit the stars. */
export const ReasonPills = ({ review, reasons }: Props) => (
  <View style={styles.row}>
    {present(reasons[qualityOf(review.rating)])
      .filter(({ value }) => review.tags?.includes(value))
      .map(({ title, value }) => (
        <Text key={value} style={styles.pill}>
          {title}
        </Text>
      ))}
  </View>
);

/**
 * Hidden overflow makes the rounded corners cut the background of a `Text` on iOS.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    fontSize: 12,
    overflow: "hidden",
    backgroundColor: "$whiteColor",
  },
});
