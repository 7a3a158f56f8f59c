/*
 * Leads a deletion from the question to the reloaded list: `ask` opens the alert, its destructive
 * button starts `remove`, and `isBusy` stays true until the reload has ended.
 */
import { useRef, useState } from "react";
import { Alert } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import type { BankAccountData } from "../BankTransferData";
import { BankTransferService } from "../BankTransferService";

/** Removes a bank account after a question, and then loads the list again, whatever came of it. */
export function useDeletion(reload: () => Promise<void>) {
  const [isBusy, setBusy] = useState(false);
  // Unlike the state, a ref changes at once, so a second call before the next render starts no
  // second request.
  const isDeleting = useRef(false);

  const remove = async (code: string) => {
    if (isDeleting.current) return;
    isDeleting.current = true;
    setBusy(true);
    // The failure is caught here so that the reload still runs: an account may be gone although
    // the answer about it was lost.
    await BankTransferService.deleteBankAccount(code).catch((error) =>
      showGenericError(getDefaultApiError(error)),
    );
    await reload();
    isDeleting.current = false;
    setBusy(false);
  };
  const ask = ({ customerBankAccountCode, bankName = "" }: BankAccountData) =>
    Alert.alert(I18n.t("bt_delete_account"), I18n.t("bt_delete_account_message", { bankName }), [
      { text: I18n.t("common_cancel"), style: "cancel" },
      {
        text: I18n.t("bt_delete_account"),
        style: "destructive",
        onPress: () => void remove(customerBankAccountCode),
      },
    ]);
  return { isBusy, ask };
}
