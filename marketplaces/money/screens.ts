import { HeaderTypes } from "../../src/navigation/HeaderTypes";
import type { ParamsOf } from "../../src/navigation/ScreenParams";
import type { Screens } from "../../src/navigation/screens";
import type { MoneyPdfViewerScreenProps } from "./account/MoneyPdfViewerScreen";
import type { MoneyContactsScreenProps } from "./contacts";
import type { MoneyCreditsRequestReceivedDetailsScreenProps } from "./details/MoneyCreditsRequestReceivedDetailsScreen";
import type { MoneyCreditsRequestSentDetailsScreenProps } from "./details/MoneyCreditsRequestSentDetailsScreen";
import type { TransactionSheetProps } from "./details/TransactionSheet";
import type { MoneyGuideScreenProps } from "./guide";
import type { MoneyTransferableBalanceInfoScreenProps } from "./guide/MoneyTransferableBalanceInfoScreen";
import type { MoneyHistoryScreenProps } from "./history";
import type { MoneyPhoneNumberOrEmailScreenProps } from "./lookup";

declare module "../../src/navigation/ScreenParams" {
  interface ScreenParams {
    MoneyAccountScreen: object;
    MoneyContactsScreen: ParamsOf<MoneyContactsScreenProps>;
    MoneyCreditsReceivedTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyCreditsRequestReceivedDetailsScreen: ParamsOf<MoneyCreditsRequestReceivedDetailsScreenProps>;
    MoneyCreditsRequestSentDetailsScreen: ParamsOf<MoneyCreditsRequestSentDetailsScreenProps>;
    MoneyCreditsSentTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyCreditsToppedUpTransactionDetailsScreen: ParamsOf<TransactionSheetProps>;
    MoneyFaqsScreen: object;
    MoneyGuideScreen: ParamsOf<MoneyGuideScreenProps>;
    MoneyHistoryScreen: ParamsOf<MoneyHistoryScreenProps>;
    MoneyHomeScreen: object;
    MoneyPdfViewerScreen: ParamsOf<MoneyPdfViewerScreenProps>;
    MoneyPhoneNumberOrEmailScreen: ParamsOf<MoneyPhoneNumberOrEmailScreenProps>;
    MoneyProfileScreen: object;
    MoneyTransferableBalanceInfoScreen: ParamsOf<MoneyTransferableBalanceInfoScreenProps>;
  }
}

const marketplace = "money";
const transactionSheets = () => import("./details/TransactionSheet");

export const screens: Screens = {
  MoneyAccountScreen: { load: () => import("./account") },
  MoneyContactsScreen: { load: () => import("./contacts"), marketplace },
  MoneyCreditsReceivedTransactionDetailsScreen: {
    load: async () => ({ default: (await transactionSheets()).MoneyCreditsReceivedTransactionDetailsScreen }),
    marketplace,
  },
  MoneyCreditsRequestReceivedDetailsScreen: {
    load: () => import("./details/MoneyCreditsRequestReceivedDetailsScreen"),
    marketplace,
  },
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
  MoneyPdfViewerScreen: {
    load: () => import("./account/MoneyPdfViewerScreen"),
    header: HeaderTypes.BACK,
    marketplace,
  },
  MoneyPhoneNumberOrEmailScreen: { load: () => import("./lookup"), marketplace },
  MoneyProfileScreen: { load: () => import("./account/MoneyProfileScreen"), marketplace },
  MoneyTransferableBalanceInfoScreen: {
    load: () => import("./guide/MoneyTransferableBalanceInfoScreen"),
    marketplace,
  },
};
