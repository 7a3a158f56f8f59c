/** An icon, a line about the offer, and perhaps the way to more. */
export const boxStyle = {
  flexDirection: "row",
  alignItems: "center",
  gap: 12,
  minHeight: 52,
  marginHorizontal: "$edgeSpacing",
  paddingVertical: 8,
  borderColor: "$borderColor",
} as const;
