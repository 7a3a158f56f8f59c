/*
 * Shows the phone field with four values, under a store that holds just the country settings the
 * phone input reads.
 */
import { configureStore } from "@reduxjs/toolkit";
import { Provider } from "react-redux";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { PhoneField } from "./PhoneField";

const country = { code: "AE", dialCode: "+971", phoneAreaCodes: ["50", "52", "54", "55", "56", "58"] };
const store = configureStore({ reducer: () => ({ settings: { country } }) });

/**
 * `onChange` drops what is reported, yet typing still shows, because the phone input keeps the
 * number in its own state and the unchanged `value` does not reset it.
 */
const field = (value: string, error?: string) => (
  <Provider store={store}>
    <PhoneField
      title="Mobile number"
      placeholder="123 4567"
      input={{ name: "phone", value, onChange: () => undefined }}
      meta={{ touched: true, error }}
      navigator={galleryNavigator()}
    />
  </Provider>
);

export default {
  title: "PhoneField",
  states: [
    { name: "Empty", render: () => field("") },
    { name: "Filled", render: () => field("+971-55-1234567") },
    { name: "Of another country", render: () => field("+91-9876543210") },
    { name: "Wrong", render: () => field("+971-55-12", "This number is too short") },
  ],
} satisfies Story;
