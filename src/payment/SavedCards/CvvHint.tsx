/*
 * Draws a hint for as long as validation reports an error for the code and brand. AMEX, in any
 * case of letters, gets the text for the front; other or absent brands get the back.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Validation } from "../../kit/Validation";
import { StyleSheet } from "../../theme/StyleSheet";

interface CvvHintProps {
  cvv: string;
  brand: string | undefined;
}

/** Where the code stands that is still missing. */
export const CvvHint = ({ cvv, brand }: CvvHintProps) =>
  Validation.getCVVErrorFromType(cvv, brand) ? (
    <Text allowFontScaling style={styles.hint}>
      {I18n.t(brand?.toUpperCase() === "AMEX" ? "card_cvv_front" : "card_cvv_back")}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  hint: { paddingBottom: 8, fontSize: 12, lineHeight: 16, color: "$orangeColor" },
});
