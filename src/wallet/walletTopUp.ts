import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

export interface WalletTopUpState {
  screenState: ScreenState;
  message: string;
  amounts: readonly number[];
  selectedAmount?: number;
  minAmount: number;
  maxAmount: number;
}

declare module "../store/AppState" {
  interface AppState {
    walletTopUp: WalletTopUpState;
  }
}

export const WalletTopUpReducer = resettable<WalletTopUpState>({
  screenState: ScreenState.DEFAULT,
  message: "",
  amounts: [],
  minAmount: 0,
  maxAmount: Number.POSITIVE_INFINITY,
});
