/*
 * Draws a coupon code in a dashed ticket, cut to one line. A missing or empty code draws nothing,
 * so a caller can hand over an optional code without checking it first.
 */
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import { StyleSheet } from "../../theme/StyleSheet";

/** A code as it stands on a coupon. */
export const CouponCode = ({ code }: { code?: string }) =>
  code ? (
    <Ticket notch={10} isDashed style={styles.ticket}>
      <Text style={styles.code} numberOfLines={1}>
        {code}
      </Text>
    </Ticket>
  ) : null;

const styles = StyleSheet.create({
  ticket: {
    alignSelf: "flex-start",
    minWidth: 94,
    height: 32,
    justifyContent: "center",
    paddingHorizontal: 12,
    backgroundColor: "#EFF9EC",
  },
  code: { fontSize: 13, fontWeight: "bold", textAlign: "center", color: "$greenColor" },
});
