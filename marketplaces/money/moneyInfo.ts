import type { UnknownAction } from "redux";
import { CustomerActionTypes } from "../../src/account/CustomerActions";
import { StoreActionTypes } from "../../src/store/StoreActions";
import { amountOf } from "../../src/utils/amountOf";
import { toAmount } from "../../src/utils/toAmount";
import type { MoneyInfoData, MoneyLimitData } from "./MoneyData";
import { MoneyInfoActionTypes as Types } from "./MoneyInfoActions";

export interface MoneyInfoState extends MoneyInfoData {
  /** The last load. Before the first one all three are off. */
  isLoading: boolean;
  isSuccess: boolean;
  isError: boolean;
  errorMessage: string;
  /** The server has said what the customer may send. Until then it is 0. */
  isBalanceKnown: boolean;
}

declare module "../../src/store/AppState" {
  interface AppState {
    moneyInfo: MoneyInfoState;
  }
}

const noLimit: MoneyLimitData = {
  minimum: 0,
  available: 0,
  limit: 0,
  errorCode: "",
  minimumErrorMessage: "",
  availableErrorMessage: "",
  limitErrorMessage: "",
};

const initialState: MoneyInfoState = {
  isLoading: false,
  isSuccess: false,
  isError: false,
  errorMessage: "",
  isBalanceKnown: false,
  totalBalance: 0,
  transferableBalance: 0,
  limits: {
    send: noLimit,
    topup: noLimit,
    request: noLimit,
    maxMessageLen: 0,
    maxPadDigits: 0,
    recentsCount: 0,
  },
  banners: [],
  tooltip: { image: "", imageTitle: "", content: [] },
  invitation: { alert: "", description: "", title: "" },
  prefilledAmounts: [],
  coffee: { name: "", email: "", customerCode: "" },
};

/** Whether the limits are the customer's own. Before the first answer all of them are 0. */
export const areLimitsKnown = ({ limits }: MoneyInfoState): boolean => limits !== initialState.limits;

/** Whether the balances are, too. */
export const isMoneyInfoKnown = (info: MoneyInfoState): boolean =>
  info.isBalanceKnown && areLimitsKnown(info);

/** What a server says of an operation's limits. One that it leaves out doesn't hold anybody back. */
const completeLimit = (limit?: Partial<MoneyLimitData>): MoneyLimitData => ({
  ...noLimit,
  ...limit,
  minimum: amountOf(limit?.minimum),
  available: toAmount(limit?.available) ?? Number.POSITIVE_INFINITY,
});

/** A record replaces the one before as a whole. What it lacks is empty, so that nothing reads on into the void. */
function complete(data: Partial<MoneyInfoData>): Partial<MoneyInfoState> {
  const { totalBalance, transferableBalance, limits, tooltip, invitation, coffee, ...others } = data;
  const [total, transferable] = [toAmount(totalBalance), toAmount(transferableBalance)];
  return {
    ...others,
    ...(total !== undefined && { totalBalance: total }),
    ...(transferable !== undefined && { transferableBalance: transferable, isBalanceKnown: true }),
    ...(limits && {
      limits: {
        ...initialState.limits,
        ...limits,
        send: completeLimit(limits.send),
        topup: completeLimit(limits.topup),
        request: completeLimit(limits.request),
      },
    }),
    ...(tooltip && { tooltip: { ...initialState.tooltip, ...tooltip } }),
    ...(invitation && { invitation: { ...initialState.invitation, ...invitation } }),
    ...(coffee && { coffee: { ...initialState.coffee, ...coffee } }),
  };
}

export function moneyInfoReducer(
  state: MoneyInfoState = initialState,
  unknownAction: UnknownAction,
): MoneyInfoState {
  const action = unknownAction as { type: string; data?: Partial<MoneyInfoData>; errorMessage?: string };
  switch (action.type) {
    case Types.FETCH_INFO_REQUEST:
      return { ...state, isLoading: true, isSuccess: false, isError: false };
    case Types.FETCH_INFO_SUCCESS:
      return { ...state, isLoading: false, isSuccess: true, isError: false, ...complete(action.data ?? {}) };
    case Types.FETCH_INFO_FAILURE: {
      const { errorMessage = "" } = action;
      return { ...state, isLoading: false, isSuccess: false, isError: true, errorMessage };
    }
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    // What was known is somebody else's, or a guest's. What is on its way is asked for anew.
    case CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS:
    case CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS:
    case CustomerActionTypes.CUSTOMER_SIGN_UP_SUCCESS:
      return { ...initialState, isLoading: state.isLoading };
    default:
      return state;
  }
}
