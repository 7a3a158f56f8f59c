import { Text } from "../../src/kit/Text";
import { MoneyStyleSheet } from "./theme/MoneyStyleSheet";

/** Why the last try came to nothing; nothing while there is no text. */
export const ErrorLine = ({ text }: { text: string }) =>
  text ? (
    <Text allowFontScaling role="alert" style={styles.error}>
      {text}
    </Text>
  ) : null;

const styles = MoneyStyleSheet.create({
  error: { fontSize: 14, lineHeight: 20, textAlign: "center", color: "#D62F2F" },
});
