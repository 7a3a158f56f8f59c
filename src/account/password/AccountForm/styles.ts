/*
 * The form's look below its fields: the link row wraps and stays centred when question and answer
 * don't fit on one line.
 */
import { StyleSheet } from "../../../theme/StyleSheet";

export const styles = StyleSheet.create({
  button: { marginTop: 24 },
  link: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 44,
    marginTop: 12,
  },
  question: { fontSize: 14, color: "$steelColor" },
  answerPlace: { minHeight: 44, justifyContent: "center" },
  answer: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
