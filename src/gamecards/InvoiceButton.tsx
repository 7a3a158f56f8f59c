/*
 * Shows a button that asks the server for an invoice's link and opens that link in a web view. The
 * address it is given only leads to the answer; the page to open is the invoice_link in it. A
 * failed request and an answer without a usable link both end as a message under the button.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { I18n } from "../i18n/I18n";
import { PrimaryButton } from "../kit/PrimaryButton";
import { Text } from "../kit/Text";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenState } from "../store/states";
import { StyleSheet } from "../theme/StyleSheet";
import { isExternalUrl } from "../utils/isExternalUrl";
import { useIsHere } from "../utils/useIsHere";
import { GameCardsService } from "./GameCardsService";

interface Props {
  navigator: ScreenNavigator;
  /** Where the server says the document's own address; without it there is no button. */
  address: string | undefined;
}

/** Opens the invoice of an order. */
export function InvoiceButton({ navigator, address = "" }: Props) {
  const [state, setState] = useState<ScreenState>(ScreenState.DEFAULT);
  const [message, setMessage] = useState("");
  // A ref changes at once, while state waits for the next render, so a quick second press is
  // stopped here.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  // Must stay below the hooks: React needs the same hooks in each render, also when the address
  // comes later.
  if (!isExternalUrl(address)) return null;

  const onShowInvoicePress = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setState(ScreenState.LOADING);
    setMessage("");
    try {
      const { data } = await GameCardsService.getInvoice(address);
      const uri = data?.invoice_link ?? "";
      if (!isExternalUrl(uri)) throw new Error("The answer holds no address");
      // The answer may come after the customer has left; then no modal opens over another screen.
      if (isHere()) void navigator.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri } });
    } catch (error) {
      setMessage(getDefaultApiError(error));
    }
    // Reached after a failure too, since the catch swallows the error, so the button can be
    // pressed again.
    isAtWork.current = false;
    setState(ScreenState.SUCCESS);
  };
  return (
    <View style={styles.box}>
      <PrimaryButton
        title={I18n.t("gm_c_show_invoice")}
        isOutlined
        isLoading={state === ScreenState.LOADING}
        onPress={() => void onShowInvoicePress()}
      />
      {message ? (
        <Text allowFontScaling accessibilityRole="alert" style={styles.failure}>
          {message}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6 },
  failure: { textAlign: "center", fontSize: 13, lineHeight: 18, color: "$redColor" },
});
