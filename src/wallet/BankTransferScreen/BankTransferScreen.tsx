/*
 * Loads the customer's bank accounts and shows either the withdrawal form or the reason why
 * nothing can be withdrawn. The selected account's code is kept here and not in the form, because
 * adding an account selects it from here. Adding and deleting both end in the same `reload`, and
 * its result flows down to the form as `accounts`.
 */
import { useState } from "react";
import { readList } from "../../api/readList";
import { useAPI } from "../../api/useAPI";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import type { BankAccountData } from "../BankTransferData";
import { BankTransferService } from "../BankTransferService";
import { NoWithdrawal } from "./NoWithdrawal";
import { useDeletion } from "./useDeletion";
import { WithdrawalForm } from "./WithdrawalForm";

export interface BankTransferScreenProps extends ScreenProps {
  minWithdraw: number;
  maxWithdraw: number;
  /** What can be withdrawn; never more than `maxWithdraw`. */
  withdrawBalance: number;
  btWarningMessage?: string;
  /**
   * Decided by the caller: the screen itself doesn't compare the balance with the minimum.
   */
  isInsufficientBalance: boolean;
  /** Why nothing can be withdrawn now. */
  disableOpenRequestMessage?: string;
  onCreateRequestSuccess: () => void;
}

/**
 * Declared outside the component, so `useAPI` gets the same function on each render.
 */
const loadAccounts = async () => {
  const { data } = await BankTransferService.getBankList();
  return { data: readList<BankAccountData>(data?.data) };
};

/** Sends credits to one of the customer's bank accounts. */
export const BankTransferScreen: ScreenComponent<BankTransferScreenProps> = (props) => {
  const { navigator, minWithdraw, isInsufficientBalance, disableOpenRequestMessage } = props;
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const [accounts, state, message, , reload] = useAPI(loadAccounts, undefined);
  const [selectedBankAccountId, selectAccount] = useState("");
  const [taps] = useState(() => oneAtATime(navigator));
  const deletion = useDeletion(reload);
  const leave = () => void navigator.dismissModal();

  const addAccount = () =>
    void taps.showModal({
      screen: "zarn.BankFormScreen",
      passProps: {
        // The new code is selected before the list that holds it has arrived. Until then the form
        // finds no such account, and falls back to the only one there is or to none.
        onBankAdded: (code) => {
          selectAccount(code);
          void reload();
        },
      },
    });

  const renderContent = () => {
    // The caller's message goes first, so it is the one shown where the balance is insufficient
    // too.
    if (disableOpenRequestMessage) {
      return <NoWithdrawal message={disableOpenRequestMessage} onLeave={leave} />;
    }
    if (isInsufficientBalance) {
      // The non-breaking space keeps the number and its currency on one line.
      const value = `${minWithdraw}\u00a0${currencyName}`;
      return (
        <NoWithdrawal
          amount={getFormattedPrice(0, currencyName, 0)}
          message={I18n.t("insufficient_balance", { value })}
          onLeave={leave}
        />
      );
    }
    return (
      <WithdrawalForm
        {...props}
        accounts={accounts ?? []}
        selectedBankAccountId={selectedBankAccountId}
        selectAccount={selectAccount}
        addAccount={addAccount}
        deleteAccount={deletion.ask}
      />
    );
  };
  // Where a notice is shown, the empty view must not be asked for, even if the customer has no
  // accounts.
  const canWithdraw = !disableOpenRequestMessage && !isInsufficientBalance;
  // The form keeps what was typed while its accounts are loaded again.
  const shownState = state === ScreenState.LOADING && accounts?.length ? ScreenState.RELOADING : state;
  // A first load has no accounts yet and stays LOADING, while a reload with two on hand is passed
  // on as RELOADING. A deletion counts as RELOADING from its request to the end of the reload that
  // follows.
  return (
    <FeedbackView
      state={deletion.isBusy ? ScreenState.RELOADING : shownState}
      offsetHeader="none"
      errorView={{ message, buttonAction: () => void reload() }}
      emptyView={{
        type: "BANK_ACCOUNTS",
        isVisible: canWithdraw && accounts?.length === 0,
        buttonAction: addAccount,
      }}
    >
      {renderContent}
    </FeedbackView>
  );
};

BankTransferScreen.options = () => ({ topBar: { title: { text: I18n.t("bank_transfer") } } });
