import type { UnknownAction } from "redux";
import { names } from "../store/names";
import { StoreActionTypes } from "../store/StoreActions";

/** A theme icon: a function that yields the picture when it is drawn. */
export type SnackBarIcon = () => unknown;

/** The toast of an instant cart answer, as the server sent it. */
export interface InstantSnackBarConfig {
  icon?: string;
  bgColor?: string;
  title?: string;
  titleColor?: string;
  text?: string;
  textColor?: string;
  cta?: string;
  msgType?: string;
  msgCode?: string;
  durationSeconds?: number;
}

/** The one snack bar of the app. `count` is the shows that no hide has answered yet. */
export interface SnackBarState {
  isVisible: boolean;
  message: string;
  icon: SnackBarIcon | null;
  buttonTitle: string;
  buttonAction: (() => void) | null;
  count: number;
  snackBarConfig: InstantSnackBarConfig | null;
}

declare module "../store/AppState" {
  interface AppState {
    snackBar: SnackBarState;
  }
}

export const SnackBarActionTypes = names("SHOW_SNACKBAR", "SHOW_INSTANT_SNACKBAR", "HIDE_SNACKBAR");

/** Each show is answered by one hide from a timer of whoever showed it. */
export const SnackBarActions = {
  show: (
    message: string,
    icon: SnackBarIcon | null = null,
    buttonTitle?: string,
    buttonAction: (() => void) | null = null,
  ) => ({ type: SnackBarActionTypes.SHOW_SNACKBAR, message, icon, buttonTitle, buttonAction }),
  hide: () => ({ type: SnackBarActionTypes.HIDE_SNACKBAR }),
  showInstantSnackBar: (snackBarConfig: InstantSnackBarConfig) => ({
    type: SnackBarActionTypes.SHOW_INSTANT_SNACKBAR,
    snackBarConfig,
  }),
};

const initialState: SnackBarState = {
  isVisible: false,
  message: "",
  icon: null,
  buttonTitle: "",
  buttonAction: null,
  count: 0,
  snackBarConfig: null,
};

export function snackBarReducer(state = initialState, action: UnknownAction): SnackBarState {
  switch (action.type) {
    case SnackBarActionTypes.SHOW_SNACKBAR: {
      const { message, icon, buttonTitle, buttonAction } = action as ReturnType<typeof SnackBarActions.show>;
      return {
        ...state,
        isVisible: true,
        message,
        icon,
        buttonTitle: buttonTitle || "",
        buttonAction,
        count: state.count + 1,
      };
    }
    case SnackBarActionTypes.SHOW_INSTANT_SNACKBAR: {
      const { snackBarConfig } = action as ReturnType<typeof SnackBarActions.showInstantSnackBar>;
      return { ...state, isVisible: true, snackBarConfig, count: state.count + 1 };
    }
    case SnackBarActionTypes.HIDE_SNACKBAR:
      return { ...state, isVisible: false, count: state.count - 1 };
    case StoreActionTypes.STORE_RESET_ALL:
      return initialState;
    default:
      return state;
  }
}

/** The bar slides out only when no show is outstanding; a hide after a store reset takes the count below 0. */
export const shouldSnackBarLeave = ({ isVisible, count }: SnackBarState): boolean => !isVisible && count <= 0;
