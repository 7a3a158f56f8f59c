/*
 * Renders one centred sentence and puts the formatted contact after it; with an absent or empty
 * contact the sentence stands alone, without a trailing space.
 */
import { Text } from "../../../src/kit/Text";
import { contactText } from "../../../src/utils/contactText";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/** What has come about, and with whom. */
export const ResultTitle = ({ text, contact }: { text: string; contact?: string }) => (
  <Text allowFontScaling style={styles.title}>
    {contact ? `${text} ${contactText(contact)}` : text}
  </Text>
);

const styles = MoneyStyleSheet.create({
  title: { maxWidth: 300, fontSize: 16, lineHeight: 22, textAlign: "center", color: "$charcoalGreyColor" },
});
