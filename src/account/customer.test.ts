/*
 * Folds lists of actions through the customer reducer, beginning with the state it gives for
 * undefined, and checks what comes out at the end. No store or saga takes part, so the order of
 * the actions in a list is all that a result depends on.
 */
import type { UnknownAction } from "redux";
import { expect, test } from "vitest";
import type { CustomerData } from "../marketplace/WhoamiData";
import { CustomerState } from "../store/states";
import { CustomerActions } from "./CustomerActions";
import { customerReducer } from "./customer";

type Action = Parameters<typeof customerReducer>[1];

const after = (...actions: Action[]) =>
  actions.reduce(customerReducer, customerReducer(undefined, { type: "" }));

const complete: CustomerData = {
  id: 7,
  email: "mona@mail.example",
  firstName: "Mona",
  lastName: "Saad",
  languageCode: "ar",
  primaryPhoneNumber: "+971-50-1234567",
  customerProfile: { gender: "F", birthDate: "1990-05-20", nationalityCountryCode: "EG" },
};

// The shares add up: 20 to begin with, 10 for a first name, 10 for a last name and 20 for a phone
// number, so the third row gives 20 + 10 + 10 + 20 = 60. An empty name and a null gender add
// nothing.
test.each<[number, CustomerData]>([
  [20, { firstName: "", customerProfile: { gender: null } }],
  [30, { firstName: "Mona" }],
  [60, { firstName: "Mona", lastName: "Saad", primaryPhoneNumber: "5" }],
  [100, complete],
])("a profile is complete by %i per cent", (percentage, customer) => {
  const { profileCompletionPercentage } = after(CustomerActions.signInSuccess(customer));
  expect(profileCompletionPercentage).toBe(percentage);
});

test("an update keeps what its answer leaves out; the next customer inherits nothing", () => {
  const updated = after(
    CustomerActions.signInSuccess(complete),
    CustomerActions.updateCustomerSuccess({ firstName: "Muna", primaryPhoneNumber: "" }),
  );
  // Fields that the answer leaves out are dropped before merging, but an empty string is a value:
  // it replaces the phone number and takes its 20 off the 100.
  expect(updated).toMatchObject({ firstName: "Muna", lastName: "Saad", gender: "F", birthday: "1990-05-20" });
  expect(updated.profileCompletionPercentage).toBe(80);
  // A sign-in writes the missing fields too, as undefined, and so overwrites those of the customer
  // before.
  const next = customerReducer(updated, CustomerActions.signInSuccess({ id: 8 }));
  expect(next).toMatchObject({ id: 8, lastName: undefined, gender: undefined, nationality: undefined });
});

test("of a customer who leaves only their number and what is shown to guests stay", () => {
  const challenge = { otpLength: 6, otpCoolDownTimer: 30, refType: "email", isNewUser: false };
  const left = after(
    CustomerActions.signInV2Success({ ...challenge, isEligiblePasswordSignIn: true }),
    CustomerActions.signInSuccess(complete),
    CustomerActions.updateCustomerFailure("No."),
    CustomerActions.getCustomerLoyaltySuccess({ data: { isLoyalCustomer: false }, banners: {} }),
    CustomerActions.signOutSuccess(),
  );
  const loyalty = { isLoyalCustomer: false, banners: {} };
  // The number 7 is kept as a string. toEqual passes over undefined keys, such as the cleared
  // referralCode.
  expect(left).toEqual({ ...after(), status: CustomerState.SIGNED_OUT, forgottenId: "7", loyalty });
});

test("a friend's code stays when the membership is loaded again, until its owner leaves", () => {
  const loaded = (referralCode?: string) =>
    CustomerActions.getCustomerLoyaltySuccess({ data: { referralCode }, banners: {} });
  const applied = [loaded(), CustomerActions.setOneReferralCode("OMAR60"), loaded("")];
  const codeAfter = (...more: UnknownAction[]) => after(...applied, ...more).loyalty?.referralCode;
  expect(codeAfter()).toBe("OMAR60");
  expect(codeAfter(loaded("SARA60"))).toBe("SARA60");
  // Once the applied code is emptied, the next load finds none in its answer or in the state.
  expect(codeAfter(CustomerActions.setOneReferralCode(""), loaded())).toBeFalsy();
  expect(codeAfter(CustomerActions.signOutSuccess())).toBeUndefined();
});

test("a new attempt forgets why the last one was refused", () => {
  const { message, successMessage } = after(
    CustomerActions.updatePasswordSuccess("Changed."),
    CustomerActions.updatePassword("old", "new"),
    CustomerActions.updatePasswordFailure("Wrong password."),
  );
  expect([message, successMessage]).toEqual(["Wrong password.", ""]);
});
