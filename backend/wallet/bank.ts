/*
 * Keeps a customer's bank accounts and moves credits out to them. The handlers share the BankBook
 * that bookOf finds for a call and change it in place. A withdrawal takes three calls in order:
 * the otp route sends a code to the account's phone, the verify route trades that code for a key,
 * and withdraw spends the key, files a transfer and takes the sum off the credits. No job moves a
 * new transfer along: stateOf works out its state from its age whenever it is read.
 */
import { randomUUID } from "node:crypto";
import type { BankAccountData, BankTransfers, NewBankAccount } from "../../src/wallet/BankTransferData";
import { accountOf } from "../accounts";
import { bookByCountry } from "../bookByCountry";
import { amountOf, fils, inShop } from "../cart/money";
import { dateText } from "../clock";
import { checkCode, sendCode } from "../codes";
import { addCredits, creditsLeft } from "../credits";
import {
  badRequest,
  type Call,
  type Fields,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { isVerified, ownPhone } from "../phones";
import type { Words } from "../words";
import { limits } from "./limits";

interface Transfer {
  accountNumber: string;
  /** In hundredths. */
  sum: number;
  createdAt: Date;
  /** Only what was sent lately goes on by itself. */
  code?: keyof typeof states;
}

/**
 * In keys, a key leads to the customerBankAccountCode it was issued for. Deleting an account
 * replaces the accounts list, so read it through the book and don't hold on to the array.
 */
interface BankBook {
  accounts: BankAccountData[];
  transfers: Transfer[];
  /** Each is good for one withdrawal from one account. */
  keys: Map<unknown, string>;
}

const minute = 60_000;
const day = 24 * 60 * minute;
const codeLength = 4;

/**
 * The keys double as the status codes sent to the client. With satisfies they stay literal, so
 * keyof typeof states is these five names; a Record annotation would widen it to string.
 */
const states = {
  new: [
    { en: "New", ar: "جديد" },
    { en: "We check it within the day.", ar: "نراجعه خلال اليوم." },
  ],
  processing: [
    { en: "Being checked", ar: "قيد المراجعة" },
    { en: "We're checking your account.", ar: "نراجع حسابك." },
  ],
  processed: [
    { en: "Sent", ar: "أُرسل" },
    { en: "It's on its way to your bank.", ar: "في الطريق إلى البنك." },
  ],
  confirmed: [
    { en: "Arrived", ar: "وصل" },
    { en: "Your bank has it.", ar: "وصل إلى حسابك البنكي." },
  ],
  rejected: [
    { en: "Refused", ar: "مرفوض" },
    {
      en: "Your bank sent it back. It's in your wallet again.",
      ar: "أعاده البنك، وعاد الرصيد إلى محفظتك.",
    },
  ],
} satisfies Record<string, [name: Words, description: Words]>;

/** By what the banks of each country know an account. */
const bankFacts: Record<Call["country"], Pick<BankAccountData, "swiftCode" | "iban" | "misc">> = {
  AE: { swiftCode: "PALMAEAD", iban: "AE070331234567890123456" },
  SA: { swiftCode: "PALMSARI", iban: "SA4420000001234567891234" },
  EG: { swiftCode: "PALMEGCX", misc: { egyptId: "29001011234567" } },
};

/**
 * Only the sample customer with a phone of their own starts with an account and past transfers.
 * Everybody else starts with an empty book.
 */
const bookOf = bookByCountry((call): BankBook => {
  const { customer } = accountOf(call);
  const phone = ownPhone(call);
  if (customer.email !== "layla@mail.example" || !phone) {
    return { accounts: [], transfers: [], keys: new Map() };
  }
  const account: BankAccountData = {
    customerBankAccountCode: "BA-1001",
    accountName: "Layla Haddad",
    accountNumber: "1012345678901",
    ...bankFacts[call.country],
    bankName: "Palm Bank",
    phone,
    vCustomerBankAccount: "v1",
  };
  // Past transfers carry a fixed code, so their age is never looked at and they can't make the
  // book busy.
  const past = (dirhams: number, days: number, code: Transfer["code"]): Transfer => ({
    accountNumber: account.accountNumber ?? "",
    sum: inShop(dirhams, call.country),
    createdAt: new Date(Date.now() - days * day),
    code,
  });
  return {
    accounts: [account],
    transfers: [
      past(150, 6, "processed"),
      past(80, 41, "confirmed"),
      past(200, 97, "rejected"),
      past(120, 160, "confirmed"),
    ],
    keys: new Map(),
  };
});

/**
 * A stored code wins. Without one, a transfer 1 minute old is new, one of 5 minutes is processing,
 * and from 10 minutes on it is processed. Age alone never leads to confirmed or rejected.
 */
function stateOf({ code, createdAt }: Transfer): keyof typeof states {
  if (code) return code;
  const age = Date.now() - createdAt.getTime();
  return age < 2 * minute ? "new" : age < 10 * minute ? "processing" : "processed";
}

const busy: Words = {
  en: "We're still checking your last transfer. You can ask for the next in a few minutes.",
  ar: "ما زلنا نراجع تحويلك الأخير. يمكنك طلب التحويل التالي بعد دقائق.",
};
/**
 * Only the new state blocks, so the next request is possible 2 minutes after the last, while that
 * one may still read as processing.
 */
const isBusy = ({ transfers }: BankBook) => transfers.some((transfer) => stateOf(transfer) === "new");

function transfersOf(call: Call): { data: BankTransfers } {
  const book = bookOf(call);
  return {
    data: {
      transfers: book.transfers.map((transfer) => {
        const code = stateOf(transfer);
        const [name, description] = states[code];
        return {
          accountNumber: transfer.accountNumber,
          createdAt: dateText(transfer.createdAt.getTime(), call),
          transferAmount: amountOf(transfer.sum),
          transferStatus: {
            code,
            name: name[call.language],
            description: description[call.language],
          },
        };
      }),
      canOpenRequest: !isBusy(book),
      disableOpenRequestMessage: isBusy(book) ? busy[call.language] : "",
    },
  };
}

/**
 * Looks only in the caller's own book, so a code from another book ends as not found.
 */
function accountIn(call: Call, { customerBankAccountCode: code }: Fields): BankAccountData {
  const account = bookOf(call).accounts.find((one) => one.customerBankAccountCode === code);
  if (!account) throw notFound();
  return account;
}

function readSum(call: Call, { transferAmount }: Fields): number {
  const sum = fils(Number(transferAmount));
  const { min, max } = limits(call);
  // Written as a negated range so that NaN, which fails both comparisons, is refused as well. Both
  // ends are allowed.
  if (!(sum >= min && sum <= max)) throw badRequest();
  if (sum > creditsLeft(call)) {
    throw new Refusal(400, { en: "You don't have that much credit.", ar: "رصيدك لا يكفي." });
  }
  return sum;
}

function withdraw(call: Call) {
  const fields = readFields(call);
  const book = bookOf(call);
  const account = accountIn(call, fields);
  // The key must have been issued for this very account. This comes before the busy check, so a
  // spent key gets 403 even while the last transfer is still new.
  if (!fields.token || book.keys.get(fields.token) !== account.customerBankAccountCode) {
    throw new Refusal(403, { en: "Please confirm this with a new code.", ar: "يرجى التأكيد برمز جديد." });
  }
  if (isBusy(book)) throw new Refusal(409, busy);
  const sum = readSum(call, fields);
  // Spent only after every check has passed: a sum that was refused leaves the key good for
  // another try.
  book.keys.delete(fields.token);
  const { accountNumber = "" } = account;
  // Goes to the front, as the list runs from newest to oldest. It gets no code, which leaves its
  // state to stateOf.
  book.transfers.unshift({ accountNumber, sum, createdAt: new Date() });
  // The credits drop at once, not when the transfer counts as processed, so the same credit can't
  // be asked for twice.
  addCredits(call, { sum: -sum, type: { en: "Sent to your bank", ar: "تحويل إلى البنك" } });
  return json({ data: {} });
}

function createAccount(call: Call) {
  const fields = readFields(call) as Partial<NewBankAccount>;
  const { accountName, accountNumber, bankName, swiftCode, phone, iban, misc } = fields;
  // Egypt needs the egyptId from misc, the other countries an iban. The one that applies is as
  // compulsory as the name and the bank.
  const number = call.country === "EG" ? misc?.egyptId : iban;
  if (!accountName || !accountNumber || !bankName || !swiftCode || !phone || !number) throw badRequest();
  // Withdrawal codes go to the account's phone, so it has to be verified before the account is
  // stored.
  if (!isVerified(call, phone)) {
    throw new Refusal(400, { en: "This phone number isn't verified.", ar: "رقم الهاتف هذا غير موثّق." });
  }
  const customerBankAccountCode = `BA-${randomUUID().slice(0, 8)}`;
  const account = { accountName, accountNumber, bankName, swiftCode, phone, iban, misc };
  bookOf(call).accounts.push({ ...account, customerBankAccountCode, vCustomerBankAccount: "v1" });
  return json({ data: { customerBankAccountCode } });
}

const service = "/_svc/customer-v1";
const accounts = `${service}/customer/bank-account`;

export const routes: Routes = {
  [`GET ${service}/bank-transfer`]: (call) => json(transfersOf(call)),
  [`POST ${service}/bank-transfer`]: withdraw,
  [`POST ${service}/bank-transfer/otp`]: (call) => {
    const fields = readFields(call);
    const { phone = "" } = accountIn(call, fields);
    // Called for its checks alone: no code goes out for a sum that is out of range or above the
    // credits.
    readSum(call, fields);
    sendCode(call, phone, codeLength);
    return json({ data: {} });
  },
  [`POST ${service}/verify/bank-transfer/otp`]: (call) => {
    const fields = readFields(call);
    const { phone = "", customerBankAccountCode } = accountIn(call, fields);
    // The result isn't read, so a key is issued unless this throws.
    checkCode(call, phone, fields.otp);
    const token = randomUUID();
    bookOf(call).keys.set(token, customerBankAccountCode);
    return json({ data: { token } });
  },
  [`GET ${accounts}`]: (call) => json({ data: bookOf(call).accounts }),
  [`POST ${accounts}`]: createAccount,
  [`DELETE ${accounts}/*`]: (call) => {
    const book = bookOf(call);
    const account = accountIn(call, { customerBankAccountCode: call.rest });
    // Filed transfers hold their own accountNumber, so they stay in the history without the
    // account.
    book.accounts = book.accounts.filter((one) => one !== account);
    return json({ data: {} });
  },
};
