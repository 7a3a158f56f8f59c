/*
 * Shows the status of a return as a small coloured label. The text comes from displayName and the
 * colour from the code, so a status with a code but no name draws nothing.
 */
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import type { ReturnStatus } from "./ReturnData";

interface Props {
  status: ReturnStatus | undefined;
}

/** How a return stands, in the colour that goes with it. */
export const StatusPill = ({ status }: Props) =>
  status?.displayName ? (
    <Text style={[styles.pill, getStyleFromStatus(status.code)]}>{status.displayName}</Text>
  ) : null;

/**
 * Three codes have colours of their own. Everything else, such as "submitted", an unknown code or
 * undefined, gets the orange of submitted, so the result is never undefined.
 */
export function getStyleFromStatus(code: string | undefined) {
  if (code === "declined" || code === "cancelled" || code === "approved") return styles[code];
  return styles.submitted;
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: "hidden",
    fontSize: 12,
    fontWeight: "600",
  },
  submitted: { color: "$zarnSystemOrange", backgroundColor: "$zarnSystemOrangeTint" },
  declined: { color: "$zarnSystemRed", backgroundColor: "$zarnSystemRedTint" },
  approved: { color: "$zarnSystemGreen", backgroundColor: "$lightGreenColor" },
  cancelled: { color: "$zarnBlack", backgroundColor: "#ECEEF4" },
});
