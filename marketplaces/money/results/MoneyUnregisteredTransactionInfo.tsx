/*
 * Shows the invitation's description from the store in a `MoneyNotice`; the send screen opens it
 * as an overlay, on a tap or by itself after a success.
 */
import { Text } from "../../../src/kit/Text";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { MoneyNotice } from "../details/MoneySheet";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/** What becomes of credits that go to somebody without an account. */
export const MoneyUnregisteredTransactionInfo: ScreenComponent = ({
  navigator,
}: Pick<ScreenProps, "navigator">) => {
  const description = useAppSelector(({ moneyInfo }) => moneyInfo.invitation.description);
  // While the description is empty or absent, the notice comes up without a text element.
  return (
    <MoneyNotice navigator={navigator}>
      {description ? (
        <Text allowFontScaling style={styles.text}>
          {description}
        </Text>
      ) : null}
    </MoneyNotice>
  );
};

export default MoneyUnregisteredTransactionInfo;

const styles = MoneyStyleSheet.create({
  text: { fontSize: 15, lineHeight: 22, textAlign: "center", color: "$charcoalGreyColor" },
});
