/*
 * Loads the customer's phone numbers, shows the form and adds the account that comes out of it.
 * `addBank` gives `useFiling` two ways to the account's code: `create` posts the account, and
 * `find` looks for it in the customer's list. On success the caller gets the code before the modal
 * is dismissed; on failure the form stays open and an error is shown.
 */
import { useRef, useState } from "react";
import { CustomerService } from "../../account/CustomerService";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useAPI } from "../../api/useAPI";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useFiling } from "../../returns/useFiling";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import type { NewBankAccount } from "../BankTransferData";
import { BankTransferService } from "../BankTransferService";
import { BankForm, type BankFormValues } from "./BankForm";

export interface BankFormScreenProps extends ScreenProps {
  /** Gets the new account's code. */
  onBankAdded?: (customerBankAccountCode: string) => void;
}

/**
 * An answer without a code counts as a failure, so that `onBankAdded` isn't given an undefined
 * one.
 */
async function create(account: NewBankAccount): Promise<string> {
  const { data } = await BankTransferService.createBankAccount(account);
  const code = data?.data?.customerBankAccountCode;
  if (!code) throw new Error("The answer names no new account");
  return code;
}

/**
 * The code is what a lost answer would have told, so the account is recognised by number and bank
 * name together. Both must be exactly equal, the first match counts, and no match gives undefined.
 */
async function find({ accountNumber, bankName }: NewBankAccount): Promise<string | undefined> {
  const { data } = await BankTransferService.getBankList();
  const account = present(data?.data).find(
    (one) => one.accountNumber === accountNumber && one.bankName === bankName,
  );
  return account?.customerBankAccountCode;
}

/** Adds an account that credits can be sent to. */
export const BankFormScreen: ScreenComponent<BankFormScreenProps> = ({ navigator, onBankAdded }) => {
  const countryCode = useAppSelector(({ settings }) => settings.country.code);
  const [phones, state, message, mounted, reload] = useAPI(CustomerService.getCustomerPhones, undefined);
  const [isLoading, setLoading] = useState(false);
  // A ref changes at once, state only with the next drawing: two submits before that would both
  // find `isLoading` false.
  const isSending = useRef(false);
  const file = useFiling<string>();
  const phoneNumbers = present(phones?.data);

  const addBank = async ({ nationalId, ...rest }: BankFormValues & { phone: string }) => {
    if (isSending.current) return;
    isSending.current = true;
    setLoading(true);
    // The national ID travels as `misc.egyptId`, not under the form's own name for it. Where the
    // form has no such field it is undefined.
    const account: NewBankAccount = { ...rest, misc: { egyptId: nationalId } };
    try {
      const code = await file(
        () => create(account),
        () => find(account),
      );
      // The customer may have left while the answer was awaited; then there is no modal to dismiss
      // and nobody to tell.
      if (!mounted.current) return;
      onBankAdded?.(code);
      await navigator.dismissModal();
    } catch (error) {
      if (mounted.current) showGenericError(getDefaultApiError(error));
    } finally {
      // Runs after success, after an error and after the early return alike, so the guard can't
      // stay up and block the next try.
      isSending.current = false;
      if (mounted.current) setLoading(false);
    }
  };
  return (
    <FeedbackView
      state={state}
      offsetHeader="none"
      errorView={{ message, buttonAction: () => void reload() }}
      emptyView={{ type: "VERIFIED_PHONE_NUMBERS", isVisible: phoneNumbers.length === 0 }}
    >
      {() => (
        <BankForm
          phoneNumbers={phoneNumbers}
          countryCode={countryCode}
          navigator={navigator}
          isLoading={isLoading}
          onSubmit={(values) => void addBank(values)}
        />
      )}
    </FeedbackView>
  );
};

// A function, so that the title is translated when the options are asked for and not on import.
BankFormScreen.options = () => ({ topBar: { title: { text: I18n.t("bank_account") } } });
