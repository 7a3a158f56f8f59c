/*
 * Draws how a submission stands, from its props alone: a loader while it runs, then a tick with a
 * text, or an error text. The loader looks only at isLoading and the results only at
 * isDoneReviewing, so a caller that sets both gets both side by side.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  isLoading: boolean;
  isDoneReviewing: boolean;
  /**
   * Picks between the two results, and draws nothing before isDoneReviewing is true.
   */
  error: boolean;
  /**
   * An absent or empty message gives way to the translated unsaved_review text.
   */
  errorMessage?: string;
}

/** Whether the shop has what the customer has just said. */
export const ReviewSubmissionStatus = ({ isLoading, isDoneReviewing, error, errorMessage }: Props) => (
  <View aria-live="polite" style={styles.status}>
    {isLoading ? <Loader size={20} color={ThemeManager.colors.greenColor()} /> : null}
    {isDoneReviewing && !error ? (
      <>
        <Image source={ThemeManager.icons.tick()} style={styles.tick} />
        <Text style={styles.saved}>{I18n.t("saved_review")}</Text>
      </>
    ) : null}
    {isDoneReviewing && error ? (
      <Text style={styles.error}>X {errorMessage || I18n.t("unsaved_review")}</Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  status: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 20, marginStart: "auto" },
  tick: { width: 16, height: 16 },
  saved: { fontWeight: "bold", color: "$greenColor" },
  error: { color: "$redColor" },
});
