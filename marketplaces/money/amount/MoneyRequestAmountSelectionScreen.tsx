import { useState } from "react";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { isRecord } from "../../../src/utils/isRecord";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { leadOn } from "../goOn";
import type { MoneyCreditsRequestData, MoneyRecipient } from "../MoneyData";
import { MoneyRequestCreditsService } from "../MoneyRequestCreditsService";
import { MoneyUtil } from "../MoneyUtil";
import { sendOnce } from "../moveCredits";
import { AmountForm } from "./AmountForm";
import { WhoAndWhy } from "./WhoAndWhy";

export interface MoneyRequestAmountSelectionScreenProps extends ScreenProps {
  recipient: MoneyRecipient;
}

function readRequest(data: unknown): MoneyCreditsRequestData {
  if (!isRecord(data)) throw new Error("The answer can't be read");
  return withoutNulls(data) as unknown as MoneyCreditsRequestData;
}

/** How many credits somebody is asked for. */
export const MoneyRequestAmountSelectionScreen: ScreenComponent = ({
  navigator,
  recipient,
}: MoneyRequestAmountSelectionScreenProps) => {
  const [message, setMessage] = useState("");
  const { name, email, phoneNumber, customerCode } = recipient;

  const ask = async (amount: number) => {
    const wish = { customerCode, email, phoneNumber, amount, mappedName: name ?? "", message };
    const data = await sendOnce({
      key: `ask/${customerCode || phoneNumber || email}/${amount}`,
      send: () => MoneyRequestCreditsService.requestCredits(wish),
      read: readRequest,
      question: "money_ask_again_message",
    });
    if (!data) return;
    await leadOn(navigator, {
      screen: "zarn.MoneyRequestCreditsSuccessScreen",
      passProps: { data },
    });
  };

  return (
    <AmountForm
      navigator={navigator}
      operation="request"
      title={I18n.t("money_request_credits")}
      confirmEvent="request_confirm_success"
      onConfirm={ask}
    >
      <WhoAndWhy navigator={navigator} recipient={recipient} message={message} onChangeMessage={setMessage} />
    </AmountForm>
  );
};

MoneyRequestAmountSelectionScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyRequestAmountSelectionScreen;
