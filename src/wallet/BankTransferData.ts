export interface BankAccountData {
  customerBankAccountCode: string;
  accountName?: string;
  accountNumber?: string;
  swiftCode?: string;
  /** Not in Egypt, where `misc` has the holder's national ID instead. */
  iban?: string;
  misc?: { egyptId?: string };
  bankName?: string;
  /** Gets the codes that confirm a withdrawal. */
  phone?: string;
  /** The server's own reference to the account. */
  vCustomerBankAccount?: string;
}

export type NewBankAccount = Omit<BankAccountData, "customerBankAccountCode" | "vCustomerBankAccount">;

export interface BankTransferStatus {
  /** One of `BankTransferStatuses`; others look like a new one. */
  code?: string;
  name?: string;
  description?: string;
}

export interface BankTransfer {
  accountNumber?: string;
  /** As it is shown. */
  createdAt?: string;
  transferAmount?: number;
  transferStatus?: BankTransferStatus;
}

export interface BankTransfers {
  transfers?: readonly (BankTransfer | null)[] | null;
  canOpenRequest?: boolean;
  /** Why no withdrawal can be asked for now. */
  disableOpenRequestMessage?: string;
}

/** What a withdrawal's code is asked for, and proved, with. */
export interface WithdrawalAccount {
  customerBankAccountCode: string;
  vCustomerBankAccount?: string;
}

/** Has a code sent to the account's phone. */
export interface CodeRequest extends WithdrawalAccount {
  transferAmount: number;
}

export interface CodeCheck extends WithdrawalAccount {
  otp: string;
}

export interface CodeProof {
  /** Confirms one withdrawal. Servers that know by themselves whom they have checked need none. */
  token?: string;
}

export interface Withdrawal extends CodeProof, WithdrawalAccount {
  transferAmount: number;
}
