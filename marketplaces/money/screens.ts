/*
 * Ties the marketplace's screen names to two things: the type of the parameters that a navigator
 * may pass, and a loader that fetches the screen's module when it is called. The props are
 * imported as types only, so they vanish at build time and don't pull the screens in with this
 * registry. Loaders that several entries need are functions above the table. Where one step leads
 * to another, withNext gets the screen's own loader first and then those of the screens that can
 * follow. A new screen needs its name in both the parameter types and the table.
 */
import { sheetForCustomers } from "../../src/account/forCustomers";
import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import { withNext } from "../../src/ordering/withNext";
import type { MoneyPdfViewerScreenProps } from "./account/MoneyPdfViewerScreen";
import type { MoneyAddMessageScreenProps } from "./amount/MoneyAddMessageScreen";
import type { MoneyRequestAmountSelectionScreenProps } from "./amount/MoneyRequestAmountSelectionScreen";
import type { MoneySendAmountSelectionScreenProps } from "./amount/MoneySendAmountSelectionScreen";
import type { MoneyOtpScreenProps } from "./code/MoneyOtpScreen";
import type { MoneyContactsScreenProps } from "./contacts";
import type { MoneyCreditsRequestReceivedDetailsScreenProps } from "./details/MoneyCreditsRequestReceivedDetailsScreen";
import type { MoneyCreditsRequestSentDetailsScreenProps } from "./details/MoneyCreditsRequestSentDetailsScreen";
import type { TransactionSheetProps } from "./details/TransactionSheet";
import type { MoneyGuideScreenProps } from "./guide";
import type { MoneyTransferableBalanceInfoScreenProps } from "./guide/MoneyTransferableBalanceInfoScreen";
import type { MoneyHistoryScreenProps } from "./history";
import type { MoneyPhoneNumberOrEmailScreenProps } from "./lookup";
import type { MoneyRequestCreditsSuccessScreenProps } from "./results/MoneyRequestCreditsSuccessScreen";
import type { MoneySendCreditsSuccessScreenProps } from "./results/MoneySendCreditsSuccessScreen";
import type { MoneyTopupCreditsSuccessScreenProps } from "./results/MoneyTopupCreditsSuccessScreen";
import type { MoneyInsufficientCreditsScreenProps } from "./sheets/MoneyInsufficientCreditsScreen";
import type { MoneyTopupCreditsScreenProps } from "./sheets/MoneyTopupCreditsScreen";

/**
 * Merges these entries into the ScreenParams interface that is declared elsewhere, so that its
 * other entries stay as they are. The path must lead to the very module that declares it. This
 * part exists for the type checker alone and leaves nothing at run time.
 */
declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * With plain object the entry names no parameters of its own, so a misspelt one isn't caught
     * by it here.
     */
    MoneyAccountScreen: object;
    MoneyAddMessageScreen: ParamsOf<MoneyAddMessageScreenProps>;
    MoneyContactsScreen: ParamsOf<MoneyContactsScreenProps>;
    /**
     * The received, sent and topped-up details take the same props, as all three come from one
     * module. A change to TransactionSheetProps reaches every one of them.
     */
    MoneyCreditsReceivedTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyCreditsRequestReceivedDetailsScreen: ParamsOf<MoneyCreditsRequestReceivedDetailsScreenProps>;
    MoneyCreditsRequestSentDetailsScreen: ParamsOf<MoneyCreditsRequestSentDetailsScreenProps>;
    MoneyCreditsSentTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyCreditsToppedUpTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyFaqsScreen: object;
    MoneyGuideScreen: ParamsOf<MoneyGuideScreenProps>;
    MoneyHistoryScreen: ParamsOf<MoneyHistoryScreenProps>;
    MoneyHomeScreen: object;
    MoneyInsufficientCreditsScreen: ParamsOf<MoneyInsufficientCreditsScreenProps>;
    MoneyOtpScreen: ParamsOf<MoneyOtpScreenProps>;
    MoneyPdfViewerScreen: ParamsOf<MoneyPdfViewerScreenProps>;
    MoneyPhoneNumberOrEmailScreen: ParamsOf<MoneyPhoneNumberOrEmailScreenProps>;
    MoneyProfileScreen: object;
    MoneyRequestAmountSelectionScreen: ParamsOf<MoneyRequestAmountSelectionScreenProps>;
    MoneyRequestCreditsSuccessScreen: ParamsOf<MoneyRequestCreditsSuccessScreenProps>;
    MoneySendAmountSelectionScreen: ParamsOf<MoneySendAmountSelectionScreenProps>;
    MoneySendCreditsSuccessScreen: ParamsOf<MoneySendCreditsSuccessScreenProps>;
    MoneyTopupAmountSelectionScreen: object;
    MoneyTopupCreditsScreen: ParamsOf<MoneyTopupCreditsScreenProps>;
    MoneyTopupCreditsSuccessScreen: ParamsOf<MoneyTopupCreditsSuccessScreenProps>;
    MoneyTransferableBalanceInfoScreen: ParamsOf<MoneyTransferableBalanceInfoScreenProps>;
    MoneyUnregisteredTransactionInfo: object;
  }
}

/**
 * Spread through the table by shorthand, so the constant's name has to stay the same as the
 * property's. The account, history and home entries go without it.
 */
const marketplace = "money";
/**
 * A function and not a promise: the import begins when a loader is called, not when this table is
 * read. Three entries share it, and the module is still evaluated only once.
 */
const transactionSheets = () => import("./details/TransactionSheet");
/**
 * Both the code screen's own loader and a follower of the screens that send credits or accept a
 * request, since the server may ask for a code before it moves anything.
 */
const code = () => import("./code/MoneyOtpScreen");
const requestResult = () => import("./results/MoneyRequestCreditsSuccessScreen");
/**
 * Follows the code screen as well as the screens before it, because credits may go out with or
 * without a code.
 */
const sendResult = () => import("./results/MoneySendCreditsSuccessScreen");
const topUpResult = () => import("./results/MoneyTopupCreditsSuccessScreen");

/**
 * The keys are the names from ScreenParams above. An entry passed through sheetForCustomers is a
 * sheet in which credits are paid for, sent or accepted; keep that wrapper when its loader
 * changes.
 */
export const screens: Screens = {
  MoneyAccountScreen: { load: () => import("./account") },
  MoneyAddMessageScreen: { load: () => import("./amount/MoneyAddMessageScreen"), marketplace },
  MoneyContactsScreen: { load: () => import("./contacts"), marketplace },
  MoneyCreditsReceivedTransactionDetailsScreen: {
    // The module holds three screens as named exports, while a loader has to resolve to an object
    // with the component under default. Handing over transactionSheets itself would not say which
    // of the three is meant.
    load: async () => ({ default: (await transactionSheets()).MoneyCreditsReceivedTransactionDetailsScreen }),
    marketplace,
  },
  MoneyCreditsRequestReceivedDetailsScreen: sheetForCustomers({
    load: withNext(() => import("./details/MoneyCreditsRequestReceivedDetailsScreen"), code, sendResult),
    marketplace,
  }),
  MoneyCreditsRequestSentDetailsScreen: {
    load: () => import("./details/MoneyCreditsRequestSentDetailsScreen"),
    marketplace,
  },
  MoneyCreditsSentTransactionDetailsScreen: {
    load: async () => ({ default: (await transactionSheets()).MoneyCreditsSentTransactionDetailsScreen }),
    marketplace,
  },
  MoneyCreditsToppedUpTransactionDetailsScreen: {
    load: async () => ({ default: (await transactionSheets()).MoneyCreditsToppedUpTransactionDetailsScreen }),
    marketplace,
  },
  MoneyFaqsScreen: { load: () => import("./help"), marketplace },
  MoneyGuideScreen: { load: () => import("./guide"), marketplace },
  MoneyHistoryScreen: { load: () => import("./history") },
  MoneyHomeScreen: { load: () => import("./home") },
  MoneyInsufficientCreditsScreen: sheetForCustomers({
    load: withNext(() => import("./sheets/MoneyInsufficientCreditsScreen"), code, sendResult),
    marketplace,
  }),
  MoneyOtpScreen: { load: withNext(code, sendResult), marketplace },
  MoneyPdfViewerScreen: {
    // The one entry here that asks for a header of its own.
    load: () => import("./account/MoneyPdfViewerScreen"),
    header: HeaderTypes.BACK,
    marketplace,
  },
  MoneyPhoneNumberOrEmailScreen: { load: () => import("./lookup"), marketplace },
  MoneyProfileScreen: { load: () => import("./account/MoneyProfileScreen"), marketplace },
  MoneyRequestAmountSelectionScreen: {
    load: withNext(() => import("./amount/MoneyRequestAmountSelectionScreen"), requestResult),
    marketplace,
  },
  MoneyRequestCreditsSuccessScreen: { load: requestResult, marketplace },
  MoneySendAmountSelectionScreen: {
    load: withNext(() => import("./amount/MoneySendAmountSelectionScreen"), code, sendResult),
    marketplace,
  },
  MoneySendCreditsSuccessScreen: { load: sendResult, marketplace },
  MoneyTopupAmountSelectionScreen: {
    load: () => import("./amount/MoneyTopupAmountSelectionScreen"),
    marketplace,
  },
  MoneyTopupCreditsScreen: sheetForCustomers({
    load: withNext(() => import("./sheets/MoneyTopupCreditsScreen"), topUpResult),
    marketplace,
  }),
  MoneyTopupCreditsSuccessScreen: { load: topUpResult, marketplace },
  MoneyTransferableBalanceInfoScreen: {
    load: () => import("./guide/MoneyTransferableBalanceInfoScreen"),
    marketplace,
  },
  MoneyUnregisteredTransactionInfo: {
    load: () => import("./results/MoneyUnregisteredTransactionInfo"),
    marketplace,
  },
};
