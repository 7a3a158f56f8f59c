import { call, put, type SagaReturnType, takeEvery } from "redux-saga/effects";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { WhoamiActions } from "../marketplace/whoami";
import { AddressActions, AddressActionTypes } from "./AddressActions";
import { AddressService } from "./AddressService";

function* getAddresses({ onSuccess, onFailure }: ReturnType<typeof AddressActions.getAddresses>) {
  try {
    const { data: answer }: SagaReturnType<typeof AddressService.getAddresses> = yield call(
      AddressService.getAddresses,
    );
    const addresses = (answer.data ?? []).map((address) => ({
      ...address,
      defaultShipping: address.id !== undefined && address.id === answer.selected?.id,
    }));
    yield put(AddressActions.getAddressesSuccess(addresses, answer.giftEnabled));
    yield put(WhoamiActions.getWhoami());
    onSuccess?.(addresses);
  } catch (error) {
    yield put(AddressActions.getAddressesFailure(getDefaultApiError(error)));
    onFailure?.(error);
  }
}

export function* addressSaga() {
  yield takeEvery(AddressActionTypes.ADDRESSES_GET, getAddresses);
}
