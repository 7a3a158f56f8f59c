import type { AxiosResponse } from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { HTTPLogger } from "../analytics/HTTPLogger";
import { configureStore } from "../app/configureStore";
import { Marketplace } from "../marketplace/Marketplace";
import type { CustomerData } from "../marketplace/WhoamiData";
import { appStore } from "../store/appStore";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";
import { CustomerService } from "./CustomerService";

let phone: FakePlatform;
const connections = { rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() };
const status = () => appStore.getState()?.customer.status;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  appStore.set(configureStore());
  Marketplace.connect(connections);
});

test("after a sign-out no service knows the customer any more", async () => {
  vi.spyOn(CustomerService, "signOut").mockResolvedValue({} as AxiosResponse);
  appStore.dispatch(CustomerActions.signInSuccess({ id: 7 }));
  HTTPLogger.enable();
  await new Promise<void>((resolve) => appStore.dispatch(CustomerActions.signOut(resolve)));
  expect(phone.crashReporter.setUser).toHaveBeenLastCalledWith(null);
  expect(phone.analytics.setUserId).toHaveBeenLastCalledWith(null);
  expect(HTTPLogger.isEnabled).toBe(false);
  expect(connections.rerender).toHaveBeenCalledOnce();
  expect(appStore.getState()?.customer.id).toBeUndefined();
  expect(status()).toBe(CustomerState.SIGNED_OUT);
});

test("a customer stays signed in when the screen that asked fails", async () => {
  const answer = { data: { id: 7 } } as AxiosResponse<CustomerData>;
  vi.spyOn(CustomerService, "getCustomer").mockResolvedValue(answer);
  const ask = vi.fn(() => {
    throw new Error("broken screen");
  });
  appStore.dispatch(CustomerActions.getCustomer(ask));
  await vi.waitFor(() => expect(phone.crashReporter.captureException).toHaveBeenCalled());
  expect([status(), ask.mock.calls.length]).toEqual([CustomerState.SIGNED_IN, 1]);
});
