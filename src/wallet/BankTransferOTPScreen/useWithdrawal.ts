import { useCallback, useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isRefusal } from "../../api/isRefusal";
import { I18n } from "../../i18n/I18n";
import { openPayment } from "../../marketplace/openPayment";
import { refusalOf } from "../../ordering/placeOrder";
import { sendOnce } from "../../payment/sendOnce";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { useIsHere } from "../../utils/useIsHere";
import { useLatest } from "../../utils/useLatest";
import type { WithdrawalAccount } from "../BankTransferData";
import { BankTransferService } from "../BankTransferService";
import { forgetWithdrawal, withdrawalKey } from "../lostWithdrawals";
import { wire } from "../wire";

/** Until another code may be asked for, in milliseconds. */
const RESEND_LOCK = 60_000;

async function countTransfers(amount: number): Promise<number> {
  const { data } = await BankTransferService.getBankTransfers();
  if (!data?.data) throw new Error("The answer holds no transfers");
  return present(data.data.transfers).filter(({ transferAmount }) => toAmount(transferAmount) === amount)
    .length;
}

/** Sends the code, proves it, and makes one withdrawal with it, whatever happens to the answers. */
export function useWithdrawal(account: WithdrawalAccount, amount: number, onDone: () => void) {
  const [isSendingCode, setSendingCode] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const [lockedUntil, setLockedUntil] = useState("");
  const isRunning = useRef(false);
  const isOpen = useIsHere();
  /** A code that was proved is good for one withdrawal, and isn't proved again for the same. */
  const proved = useRef<{ code: string; token?: string }>(undefined);
  /** How many there were like it before one was sent whose answer got lost. */
  const known = useRef<number>(undefined);
  const latest = useLatest(account);

  const sendCode = useCallback(async () => {
    setSendingCode(true);
    setError("");
    try {
      await BankTransferService.sendBankTransferOTP(wire.codeRequest(latest.current, amount));
      if (isOpen()) setLockedUntil(new Date(Date.now() + RESEND_LOCK).toISOString());
    } catch (failure) {
      if (isOpen()) setError(getDefaultApiError(failure));
    }
    if (isOpen()) setSendingCode(false);
  }, [amount, isOpen]);

  useEffect(() => void sendCode(), [sendCode]);

  const prove = async (code: string) => {
    if (proved.current?.code === code) return proved.current.token;
    const { data } = await BankTransferService.verifyBankTransferOTP(wire.codeCheck(account, code));
    proved.current = { code, token: wire.tokenIn(data?.data) };
    return proved.current.token;
  };

  /** One more of its amount than there were is the one whose answer was lost. */
  const hasArrived = async () =>
    known.current !== undefined && (await countTransfers(amount)) > known.current;

  const key = withdrawalKey(account.customerBankAccountCode, amount);
  const withdraw = async (token: string | undefined) => {
    const before = await countTransfers(amount);
    return sendOnce({
      key,
      before,
      send: async () => {
        // It may have come while the customer was asked whether to send it again. Who can't tell sends nothing.
        const isThere = await hasArrived().catch((failure) => {
          throw refusalOf({ error: getDefaultApiError(failure) });
        });
        if (isThere) return true;
        try {
          await BankTransferService.sendBankTransferRequest(wire.withdrawal(account, amount, token));
        } catch (failure) {
          if (isRefusal(failure)) proved.current = undefined;
          else {
            known.current = before;
            if (await hasArrived().catch(() => false)) return true;
          }
          throw failure;
        }
        return true;
      },
      lookUp: async (earlier, isLate) => {
        if (before > (earlier.before ?? 0)) return I18n.t("bt_again_arrived");
        if (!isLate) throw new Error("It may still be on its way");
        return undefined;
      },
      risk: "bt_again_message",
    });
  };

  const confirm = async (code: string) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    setError("");
    try {
      // No link takes the customer away before they know whether the money has left.
      await openPayment.during(async () => {
        const isThere = await hasArrived();
        if (isThere) await forgetWithdrawal(key);
        const isDone = isThere || (await withdraw(await prove(code)));
        if (isDone && isOpen()) onDone();
        else isRunning.current = false;
      });
    } catch (failure) {
      if (isOpen()) setError(getDefaultApiError(failure));
      isRunning.current = false;
    }
    if (isOpen()) setBusy(false);
  };
  return { isSendingCode, isBusy, error, lockedUntil, endLock: () => setLockedUntil(""), sendCode, confirm };
}
