import { Text } from "../../../src/kit/Text";
import { leftToRight } from "../../../src/utils/leftToRight";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/** What has come about, and with whom. */
export const ResultTitle = ({ text, contact }: { text: string; contact?: string }) => (
  <Text allowFontScaling style={styles.title}>
    {contact ? `${text} ${leftToRight(contact)}` : text}
  </Text>
);

const styles = MoneyStyleSheet.create({
  title: { maxWidth: 300, fontSize: 16, lineHeight: 22, textAlign: "center", color: "$charcoalGreyColor" },
});
