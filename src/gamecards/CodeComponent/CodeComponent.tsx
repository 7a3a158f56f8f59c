/*
 * Shows the code and the serial number of a bought card, and lets the customer copy the code, read
 * the terms or go on to redeem it. Each part depends on its own field, so a card with just a
 * serial number shows that alone, without the code's box or the line between the two. Copying
 * raises a notice, and redeeming opens an address built from the same card.
 */
import { Linking, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { leftToRight } from "../../utils/leftToRight";
import { useForAMoment } from "../../utils/useForAMoment";
import type { GameCardVoucher } from "../GameCardData";
import { Notice } from "../Notice";
import { TermsButton } from "../TermsButton";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Without a card the separator and the row of buttons are still drawn; the code and the serial
   * number are left out.
   */
  card?: GameCardVoucher;
}

/** The brand takes the code from the address. */
async function redeem({ redeemNowUrl = "", serialCode = "" }: GameCardVoucher): Promise<void> {
  // The two are joined as they are, so the address has to end where the code belongs: "...?code="
  // and "AB12" give "...?code=AB12". Without a code the address is opened by itself.
  const address = redeemNowUrl + serialCode;
  // Where the device has nothing that opens the address, the press does nothing.
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
}

/** A card that was delivered: its code, and the ways to use it. */
export function CodeComponent({ navigator, card = {} }: Props) {
  const { serialCode, serialNumber, tnc, redeemNowUrl = "" } = card;
  const [isCopied, tellCopied] = useForAMoment();
  // Takes the code as an argument: `serialCode` may be undefined here, and is known to be a text
  // just in the branch that draws the button.
  const copy = (code: string) => {
    platform.clipboard.setString(code);
    // Comes after the clipboard, so that no notice shows if that call throws.
    tellCopied();
  };
  // A rejected `redeem` is swallowed at its button, which leaves the voucher as it was.
  return (
    <View style={styles.voucher}>
      <View style={styles.separator}>
        <View style={[styles.notch, styles.atStart]} />
        <View style={styles.dashes} />
        <View style={[styles.notch, styles.atEnd]} />
      </View>
      {serialCode ? (
        <>
          <Text allowFontScaling style={styles.title}>
            {I18n.t("gm_c_redeem_code")}
          </Text>
          <Touchable
            accessibilityLabel={undefined}
            activeOpacity={0.4}
            onPress={() => copy(serialCode)}
            style={styles.code}
          >
            <Text allowFontScaling style={styles.codeText}>
              {leftToRight(serialCode)}
            </Text>
            <View style={styles.divider} />
            <Image
              source={ThemeManager.icons.gameCardsCopy()}
              accessibilityLabel={I18n.t("gm_c_copy")}
              style={styles.icon}
            />
          </Touchable>
          {isCopied ? <Notice text={I18n.t("gm_c_copied_clipboard")} /> : null}
        </>
      ) : null}
      {serialCode && serialNumber ? <View style={styles.line} /> : null}
      {serialNumber ? (
        <Text allowFontScaling style={styles.serial}>
          {I18n.t("gm_c_serial_number")}: {leftToRight(serialNumber)}
        </Text>
      ) : null}
      <View style={styles.buttons}>
        <TermsButton navigator={navigator} text={tnc} />
        {isExternalUrl(redeemNowUrl) ? (
          <Touchable
            accessibilityLabel={undefined}
            onPress={() => void redeem(card).catch(() => undefined)}
            style={styles.redeem}
          >
            <Text allowFontScaling style={styles.redeemText}>
              {I18n.t("gm_c_redeem_now")}
            </Text>
            <Image source={ThemeManager.icons.arrowRightBlue()} style={styles.arrow} />
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}
