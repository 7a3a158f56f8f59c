/*
 * Checks the date and text pickers on both systems against a fake platform. The fake date view
 * draws nothing but keeps the props it was given, and the tests call those props as the phone
 * would. On Android a choice counts at once, while on iOS it is held until done is pressed. Each
 * test starts with a new fake platform and no dialog.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Platform } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type DatePickerProps, providePlatform } from "../../../platform";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { DatePicker, dateText, startDate } from "../DatePicker";
import DatePickerIOSScreen from "../DatePickerIOSScreen";
import { galleryNavigator } from "../galleryNavigator";
import PickerIOSScreen from "../PickerIOSScreen";
import { Picker } from "./Picker";

let phone: FakePlatform;
/**
 * The props of the latest render of the fake date view, undefined until one is drawn.
 */
let dialog: DatePickerProps | undefined;
const screenProps = () => ({ componentId: "sheet", navigator: galleryNavigator() });

beforeEach(() => {
  dialog = undefined;
  phone = fakePlatform();
  phone.views.DatePicker = (props) => {
    dialog = props;
    return null;
  };
  // Has to come before any render, since the components read their native views from the platform
  // while they render.
  providePlatform(phone);
});
afterEach(() => {
  // Takes back the Android answer of `Platform.OS`, which would otherwise send the later iOS tests
  // down the Android branch.
  vi.restoreAllMocks();
});

test("Android: the dialog's cancel changes nothing, its choice counts at once", async () => {
  vi.spyOn(Platform, "OS", "get").mockReturnValue("android");
  const onChange = vi.fn();
  render(<DatePicker accessibilityLabel="Birthday" selectedDate="2024-02-05" onChange={onChange} />);
  const open = () => fireEvent.click(screen.getByRole("button", { name: "Birthday: 05/02/2024" }));
  open();
  act(() => dialog?.onCancel?.());
  expect(onChange).not.toHaveBeenCalled();
  open();
  // Months count from 0 in a Date, so 11 is December and the text is "2023-12-31".
  act(() => dialog?.onChange(new Date(2023, 11, 31)));
  expect(onChange).toHaveBeenCalledExactlyOnceWith("2023-12-31");
});

test("iOS: the date under the wheel counts when done is pressed", () => {
  const onSelectDate = vi.fn();
  render(<DatePickerIOSScreen {...screenProps()} initialDate="2024-02-05" onSelectDate={onSelectDate} />);
  act(() => dialog?.onChange(new Date(2024, 1, 6)));
  expect(onSelectDate).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "done" }));
  expect(onSelectDate).toHaveBeenCalledExactlyOnceWith("2024-02-06");
});

test.each([
  ["2024-02-05", {}, "2024-02-05"],
  ["", { minimumDate: "2020-01-01" }, "2020-01-01"],
  ["no date", { minimumDate: "2020-01-01" }, "2020-01-01"],
  ["", { maximumDate: "2008-12-31" }, "2008-12-31"],
])("a wheel for %j starts within %j", (selected, limits, expected) => {
  // An empty or unreadable date falls back to the limit that is given, and a readable one is kept.
  expect(dateText(startDate(selected, limits))).toBe(expected);
});

test("iOS: two fingers open one wheel", () => {
  const navigator = { ...galleryNavigator(), showOverlay: vi.fn() };
  const props = { data: ["2026", "2025"], selectedValue: "2025", onChange: vi.fn(), navigator };
  render(<Picker accessibilityLabel="Year" {...props} />);
  // Both presses come before the first sheet is closed, which is the case that `oneAtATime` has to
  // catch.
  for (const _finger of [1, 2]) fireEvent.click(screen.getByRole("button", { name: "Year: 2025" }));
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});

// "2019" isn't in the data, so its index is -1. The sheet must hand back both as it got them and
// not move to the first choice.
test.each([
  ["2025", 1],
  ["2019", -1],
])("done without a turn reports %s at %i again", (initialValue, initialIndex) => {
  const onSelectValue = vi.fn();
  const props = { title: "Year", data: ["2026", "2025"], initialValue, initialIndex, onSelectValue };
  render(<PickerIOSScreen {...screenProps()} {...props} />);
  fireEvent.click(screen.getByRole("button", { name: "done" }));
  expect(onSelectValue).toHaveBeenCalledExactlyOnceWith(initialValue, initialIndex);
  expect(phone.navigation.dismissOverlay).toHaveBeenCalledWith("gallery");
});
