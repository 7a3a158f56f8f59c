/*
 * Gathers the requests for bank accounts and withdrawals under one service path. Nothing is
 * remembered between them, so callers must keep the order themselves: a code is sent, then
 * verified, and then the withdrawal is made.
 */
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { withRecord } from "../api/withRecord";
import type {
  BankAccountData,
  BankTransfers,
  CodeCheck,
  CodeProof,
  CodeRequest,
  NewBankAccount,
  Withdrawal,
} from "./BankTransferData";

const service = "/_svc/customer-v1";
const accounts = `${service}/customer/bank-account`;

export const BankTransferService = {
  // The same path lists the withdrawals with GET and makes a new one with POST.
  getBankTransfers: () => ApiClient.get<{ data?: BankTransfers }>(`${service}/bank-transfer`),
  // Both the list and its entries may be null, so callers must sort that out before they use it.
  getBankList: () =>
    ApiClient.get<{ data?: readonly (BankAccountData | null)[] | null }>(accounts).then(withRecord),
  createBankAccount: (account: NewBankAccount) =>
    ApiClient.post<{ data?: { customerBankAccountCode?: string } }>(accounts, account),
  deleteBankAccount: (code: string) => ApiClient.delete(`${accounts}${toPath`/${code}`}`),

  /** A withdrawal is confirmed by a code that goes to the account's phone. */
  sendBankTransferOTP: (body: CodeRequest) => ApiClient.post(`${service}/bank-transfer/otp`, body),
  verifyBankTransferOTP: (body: CodeCheck) =>
    ApiClient.post<{ data?: CodeProof }>(`${service}/verify/bank-transfer/otp`, body),
  sendBankTransferRequest: (body: Withdrawal) => ApiClient.post(`${service}/bank-transfer`, body),
};
