/*
 * Follows the profile banner through a real store and its module frame, from no customer to a
 * complete profile. Customer data is dispatched step by step, and after the steps the test looks
 * at the texts, the frame's heading and the percentages reported so far. The tracking spy is not
 * cleared in between, so the expected list grows over the whole test.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { CustomerActions } from "../../../account/CustomerActions";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { configureStore } from "../../../app/configureStore";
import { ModuleWrapper } from "../../ModuleWrapper";
import { PersonalizeShoppingModule } from ".";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const reported = () => track.mock.calls.map(([, params]) => params?.completion);

test("the banner goes by how complete the profile is, and leaves with its frame when it is", async () => {
  providePlatform(fakePlatform());
  const [store, navigator] = [configureStore(), fakeNavigator()];
  // Waits in act, so the new render and its effects are done before the next expectation.
  const knows = (customer: object) =>
    act(async () => {
      store.dispatch(CustomerActions.signInSuccess(customer));
    });
  render(
    <Provider store={store}>
      <ModuleWrapper navigator={navigator} item={{ moduleHeader: { titleText: "You" } }}>
        <PersonalizeShoppingModule navigator={navigator} title="Tell us more" />
      </ModuleWrapper>
    </Provider>,
  );
  // Without a customer there is no percentage yet, and the frame's heading "You" must be missing
  // along with the banner.
  expect(screen.queryByText("Tell us more")).toBeNull();
  expect(screen.queryByRole("heading")).toBeNull();
  const named = { firstName: "Noor", lastName: "Saleh" };
  await knows(named);
  expect(screen.getByText("40%")).toBeTruthy();
  expect(screen.getByRole("heading")).toBeTruthy();
  await knows({ ...named, primaryPhoneNumber: "1" });
  await act(async () => navigator.appear());
  // The first 40 and 60 come without appear being called, as the banner subscribes anew for each
  // percentage; the last 60 is from appear.
  expect(reported()).toEqual([40, 60, 60]);
  const customerProfile = { gender: "F", nationalityCountryCode: "EG", birthDate: "2000-01-01" };
  await knows({ ...named, primaryPhoneNumber: "1", customerProfile });
  await act(async () => navigator.appear());
  expect(screen.queryByText("Tell us more")).toBeNull();
  expect(screen.queryByRole("heading")).toBeNull();
  // Appearing once more added nothing, so the subscription went with the banner.
  expect(reported()).toHaveLength(3);
});
