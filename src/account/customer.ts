import type { UnknownAction } from "redux";
import type { CmsPage } from "../cms/CmsPage";
import type { CustomerData } from "../marketplace/WhoamiData";
import { StoreActionTypes } from "../store/StoreActions";
import { CustomerState } from "../store/states";
import { toAmount } from "../utils/toAmount";
import { type CustomerActions, CustomerActionTypes } from "./CustomerActions";
import type { CustomerLoyalty } from "./CustomerLoyalty";
import type { SignInChallengeData } from "./CustomerService";
import { getProfilePercentageCompletion } from "./getProfilePercentageCompletion";

/** The customer's record as screens read it. */
interface Identity extends Omit<CustomerData, "customerProfile"> {
  gender?: string;
  /** "YYYY-MM-DD". */
  birthday?: string;
  /** A country's code. */
  nationality?: string;
}

export interface CustomerSliceState extends Identity, Partial<SignInChallengeData> {
  status: CustomerState;
  /** Who was signed in on the pages that are still open, until somebody signs in again. */
  forgottenId?: string;
  /** A request that a screen waits for is under way. */
  isLoading: boolean;
  /** From 20 to 100, of a signed-in customer. */
  profileCompletionPercentage?: number;
  /** Why a password or the profile was refused. */
  message: string;
  successMessage: string;
  /** Why an address, a phone number or a one-time code was refused. */
  errorMessage: string;
  loyalty?: CustomerLoyalty;
  accountBanners?: CmsPage;
  /** The animation document of the sign-in screen, where the marketplace has one. */
  signInScreenImage?: object;
}

declare module "../store/AppState" {
  interface AppState {
    customer: CustomerSliceState;
  }
}

type Action = ReturnType<(typeof CustomerActions)[keyof typeof CustomerActions]>;

const noTexts = { message: "", successMessage: "", errorMessage: "" };

const initialState: CustomerSliceState = { status: CustomerState.UNKNOWN, isLoading: false, ...noTexts };

/** Names every field, also those that the record leaves out. */
function identityOf(customer: CustomerData): Identity {
  const { id, email, firstName, lastName, languageCode, joinDate, primaryPhoneNumber } = customer;
  const { gender, birthDate: birthday, nationalityCountryCode: nationality } = customer.customerProfile ?? {};
  const who = { id, email, firstName, lastName, languageCode, joinDate, primaryPhoneNumber };
  const fields = Object.entries({ ...who, gender, birthday, nationality });
  return Object.fromEntries(fields.map(([name, value]) => [name, value ?? undefined]));
}

const withoutGaps = (identity: Identity): Identity =>
  Object.fromEntries(Object.entries(identity).filter(([, value]) => value !== undefined));

const measured = (state: CustomerSliceState): CustomerSliceState => ({
  ...state,
  profileCompletionPercentage: getProfilePercentageCompletion({
    ...state,
    phoneNumber: state.primaryPhoneNumber,
  }),
});

/** What is left when nobody is signed in. */
const withoutCustomer = ({
  id,
  forgottenId,
  loyalty,
  accountBanners,
  signInScreenImage,
}: CustomerSliceState): CustomerSliceState => ({
  ...initialState,
  forgottenId: id ? String(id) : forgottenId,
  loyalty: loyalty && { ...loyalty, referralCode: undefined },
  accountBanners,
  signInScreenImage,
});

export function customerReducer(state = initialState, unknownAction: UnknownAction): CustomerSliceState {
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case CustomerActionTypes.CUSTOMER_GET:
    case CustomerActionTypes.CUSTOMER_SIGN_OUT:
      return { ...state, isLoading: true };
    case CustomerActionTypes.CUSTOMER_SIGN_IN:
    case CustomerActionTypes.CUSTOMER_SIGN_IN_V2:
    case CustomerActionTypes.CUSTOMER_VERIFY_SIGN_IN:
    case CustomerActionTypes.CUSTOMER_SIGN_UP:
    case CustomerActionTypes.CUSTOMER_FORGOT_PASSWORD:
    case CustomerActionTypes.CUSTOMER_UPDATE:
    case CustomerActionTypes.CUSTOMER_UPDATE_V2:
    case CustomerActionTypes.CUSTOMER_UPDATE_PASSWORD:
      // The answer to the last attempt says nothing about this one.
      return { ...state, ...noTexts, isLoading: true };
    case CustomerActionTypes.CUSTOMER_GET_FAILURE: {
      // Silence doesn't sign anybody out.
      const status = state.status === CustomerState.SIGNED_IN ? state.status : CustomerState.ERROR;
      return { ...state, status, isLoading: false };
    }
    case CustomerActionTypes.CUSTOMER_SIGN_OUT_FAILURE:
      return { ...state, isLoading: false };

    case CustomerActionTypes.CUSTOMER_SIGN_IN_SUCCESS:
    case CustomerActionTypes.CUSTOMER_VERIFY_SIGN_IN_SUCCESS:
    case CustomerActionTypes.CUSTOMER_SIGN_UP_SUCCESS:
      return measured({
        ...state,
        ...identityOf(action.customer),
        status: CustomerState.SIGNED_IN,
        forgottenId: undefined,
        isLoading: false,
      });
    case CustomerActionTypes.CUSTOMER_UPDATE_SUCCESS:
    case CustomerActionTypes.CUSTOMER_UPDATE_SUCCESS_V2:
      return measured({ ...state, ...withoutGaps(identityOf(action.customer)), isLoading: false });
    case CustomerActionTypes.CUSTOMER_SET_PRIMARY_PHONE_NUMBER:
      return measured({ ...state, primaryPhoneNumber: action.primaryPhoneNumber });
    case CustomerActionTypes.CUSTOMER_SIGN_OUT_SUCCESS:
    case CustomerActionTypes.CUSTOMER_DELETE_ACCOUNT_SUCCESS:
      return { ...withoutCustomer(state), status: CustomerState.SIGNED_OUT };

    case CustomerActionTypes.CUSTOMER_SIGN_IN_V2_SUCCESS: {
      const { otpLength, otpCoolDownTimer, refType, isNewUser, isEligiblePasswordSignIn } = action.challenge;
      return {
        ...state,
        // The code goes out once it is as long as this.
        otpLength: toAmount(otpLength),
        otpCoolDownTimer: toAmount(otpCoolDownTimer),
        refType,
        isNewUser,
        isEligiblePasswordSignIn,
        isLoading: false,
      };
    }
    case CustomerActionTypes.CUSTOMER_SIGN_IN_V2_FAILURE:
    case CustomerActionTypes.CUSTOMER_VERIFY_SIGN_IN_FAILURE:
      return { ...state, errorMessage: action.message, isLoading: false };
    case CustomerActionTypes.CUSTOMER_SIGN_IN_FAILURE:
    case CustomerActionTypes.CUSTOMER_SIGN_UP_FAILURE:
    case CustomerActionTypes.CUSTOMER_FORGOT_PASSWORD_FAILURE:
    case CustomerActionTypes.CUSTOMER_UPDATE_FAILURE:
    case CustomerActionTypes.CUSTOMER_UPDATE_PASSWORD_FAILURE:
      return { ...state, message: action.message, isLoading: false };
    case CustomerActionTypes.CUSTOMER_FORGOT_PASSWORD_SUCCESS:
    case CustomerActionTypes.CUSTOMER_UPDATE_PASSWORD_SUCCESS:
      return { ...state, successMessage: action.message, isLoading: false };
    case CustomerActionTypes.CUSTOMER_CLEAR_MESSAGE:
      return { ...state, ...noTexts };

    case CustomerActionTypes.CUSTOMER_GET_LOYALTY_SUCCESS:
      // An applied code outlives what the server knows: each return to the app loads the membership again.
      return {
        ...state,
        loyalty: {
          ...action.data,
          referralCode: action.data.referralCode || state.loyalty?.referralCode,
          banners: action.banners,
        },
      };
    case CustomerActionTypes.CUSTOMER_SET_ONE_REFERRAL_CODE:
      return { ...state, loyalty: { ...state.loyalty, referralCode: action.referralCode } };
    case CustomerActionTypes.CUSTOMER_GET_ACCOUNT_BANNERS_SUCCESS:
      return { ...state, accountBanners: action.data };
    case CustomerActionTypes.CUSTOMER_GET_SIGN_IN_IMAGE_SUCCESS:
      return { ...state, signInScreenImage: action.image };
    default:
      return state;
  }
}
