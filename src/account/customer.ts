import type { UnknownAction } from "redux";
import type { CustomerData } from "../marketplace/WhoamiData";
import { StoreActionTypes } from "../store/StoreActions";
import { CustomerState } from "../store/states";
import { type CustomerActions, CustomerActionTypes } from "./CustomerActions";
import { getProfilePercentageCompletion } from "./getProfilePercentageCompletion";

export interface CustomerSliceState extends CustomerData {
  status: CustomerState;
  isLoading: boolean;
  /** From 20 to 100, of a signed-in customer. */
  profileCompletionPercentage?: number;
  /** The animation document of the sign-in screen, where the marketplace has one. */
  signInScreenImage?: object;
}

declare module "../store/AppState" {
  interface AppState {
    customer: CustomerSliceState;
  }
}

type Action = ReturnType<(typeof CustomerActions)[keyof typeof CustomerActions]>;

const initialState: CustomerSliceState = { status: CustomerState.UNKNOWN, isLoading: false };

export function customerReducer(state = initialState, unknownAction: UnknownAction): CustomerSliceState {
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case CustomerActionTypes.CUSTOMER_GET:
      return { ...state, isLoading: true };
    case CustomerActionTypes.CUSTOMER_GET_FAILURE:
      return { ...state, status: CustomerState.ERROR, isLoading: false };
    case CustomerActionTypes.CUSTOMER_SIGN_IN_SUCCESS:
      return {
        ...initialState,
        ...action.customer,
        signInScreenImage: state.signInScreenImage,
        profileCompletionPercentage: getProfilePercentageCompletion(action.customer),
        status: CustomerState.SIGNED_IN,
      };
    case CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS:
      return {
        ...initialState,
        signInScreenImage: state.signInScreenImage,
        status: CustomerState.SIGNED_OUT,
      };
    case CustomerActionTypes.CUSTOMER_GET_SIGN_IN_IMAGE_SUCCESS:
      return { ...state, signInScreenImage: action.image };
    default:
      return state;
  }
}
