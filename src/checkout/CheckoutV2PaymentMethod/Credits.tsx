/*
 * Draws a checkbox row that applies the wallet amount to the order or takes it off again. It holds
 * no state of its own: the tick comes from the session in the props, and a press only hands a
 * request for the opposite to onEdit, so the box changes when a new session arrives.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles } from "../styles";

interface Props {
  session: CheckoutSessionData;
  onEdit: EditSession;
}

/** What the shop owes the customer pays first, if the customer likes. */
export function Credits({ session: { useCredits = false, walletAmount }, onEdit }: Props) {
  // A missing amount or a numeric 0 draws no row, since there is nothing to apply.
  if (!walletAmount) return null;
  const { icons } = ThemeManager;
  const toggle = () => {
    AnalyticsZAT.track("apply_credits", { value: walletAmount });
    // The call goes over wrapped in a function, unsent, which leaves its timing to onEdit. With
    // useCredits missing, the default false makes the first press send true.
    onEdit(() => CheckoutService.setUseCredits({ useCredits: !useCredits }));
  };
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="checkbox"
      aria-checked={useCredits}
      onPress={toggle}
      style={styles.choice}
    >
      <Image source={(useCredits ? icons.checkboxChecked : icons.checkboxUnchecked)()} style={styles.icon} />
      <Text style={[styles.text, styles.grow]}>{I18n.t("checkout_use_credits")}</Text>
      <Price price={walletAmount} style={styles.text} />
    </Touchable>
  );
}
