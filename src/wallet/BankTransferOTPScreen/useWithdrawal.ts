import { useCallback, useEffect, useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isRefusal } from "../../api/isRefusal";
import { openPayment } from "../../marketplace/openPayment";
import { useFiling } from "../../returns/useFiling";
import { present } from "../../utils/present";
import { useIsHere } from "../../utils/useIsHere";
import type { WithdrawalAccount } from "../BankTransferData";
import { BankTransferService } from "../BankTransferService";
import { wire } from "../wire";

/** Until another code may be asked for, in milliseconds. */
const RESEND_LOCK = 60_000;

async function countTransfers(amount: number): Promise<number> {
  const { data } = await BankTransferService.getBankTransfers();
  if (!data?.data) throw new Error("The answer holds no transfers");
  return present(data.data.transfers).filter(({ transferAmount }) => Number(transferAmount) === amount)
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
  /** How many there were like it: where an answer was lost, one more is this one. */
  const before = useRef<number>(undefined);
  /** A code that was proved is good for one withdrawal, and isn't proved again for the same. */
  const proved = useRef<{ code: string; token?: string }>(undefined);
  const file = useFiling<true>();
  const latest = useRef(account);
  latest.current = account;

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

  const send = async (code: string): Promise<true> => {
    if (proved.current?.code !== code) {
      const { data } = await BankTransferService.verifyBankTransferOTP(wire.codeCheck(account, code));
      proved.current = { code, token: wire.tokenIn(data?.data) };
    }
    const { token } = proved.current;
    try {
      await BankTransferService.sendBankTransferRequest(wire.withdrawal(account, amount, token));
    } catch (failure) {
      if (isRefusal(failure)) proved.current = undefined;
      throw failure;
    }
    return true;
  };
  const find = async () => ((await countTransfers(amount)) > (before.current ?? 0) ? true : undefined);

  const confirm = async (code: string) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    setError("");
    try {
      // No link takes the customer away before they know whether the money has left.
      await openPayment.during(async () => {
        before.current ??= await countTransfers(amount);
        await file(() => send(code), find);
        if (isOpen()) onDone();
      });
    } catch (failure) {
      if (isOpen()) setError(getDefaultApiError(failure));
      isRunning.current = false;
    }
    if (isOpen()) setBusy(false);
  };
  return { isSendingCode, isBusy, error, lockedUntil, endLock: () => setLockedUntil(""), sendCode, confirm };
}
