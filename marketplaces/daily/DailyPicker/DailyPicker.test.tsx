/*
 * Follows a picker from its field to the chosen value. The field is rendered and pressed, and the
 * props it hands to the overlay are caught from the mock; the overlay screen is then rendered with
 * exactly those props, so the test covers what the two components agree on. The table of cases
 * varies the selected value and the key function.
 */
import { screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { Text } from "../../../src/kit/Text";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { DailyPickerScreen, type DailyPickerScreenProps } from "../DailyPickerScreen/DailyPickerScreen";
import { DailyPicker } from "./DailyPicker";

// The selected marketplace is a static field that outlives a test, so it is put back after each
// one.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

interface Reason {
  code: string;
  name: string;
}
const data: Reason[] = [
  { code: "late", name: "Too late" },
  { code: "broken", name: "Broken" },
];
const byCode = (reason: Reason | null | undefined) => reason?.code;

// The last two rows go without a `keyGetter`, where identity decides: `data[1]` itself is found at
// 1, while its copy with equal fields gives -1.
test.each([
  ["what has the same key", { code: "broken", name: "" }, byCode, 1],
  ["what has no equal", { code: "lost", name: "" }, byCode, -1],
  ["nothing", null, byCode, -1],
  ["the very record", data[1], undefined, 1],
  ["a copy of it", { ...data[1] } as Reason, undefined, -1],
])(
  "of %s the picker knows its place, and tells what is picked instead",
  async (_, value, keyGetter, place) => {
    const onChange = vi.fn();
    const field = await show(
      <DailyPicker
        title="Reason"
        displayValue="Choose"
        data={data}
        selectedValue={value}
        keyGetter={keyGetter}
        renderItem={({ name }) => <Text>{name}</Text>}
        onChange={onChange}
      />,
      { marketplace: "daily" },
    );
    await press("Reason: Choose");
    const [{ component }] = field.phone.navigation.showOverlay.mock.lastCall as unknown as [
      { component: { name: string; passProps: DailyPickerScreenProps } },
    ];
    expect(component).toMatchObject({ name: "zarn.DailyPickerScreen", passProps: { initialIndex: place } });
    field.unmount();

    await showScreen(DailyPickerScreen, component.passProps, { marketplace: "daily" });
    const done = () => screen.getByRole("button", { name: "Done" });
    // A place of -1 means that nothing is chosen yet, and Done must be disabled until a row is
    // pressed.
    expect(done().getAttribute("aria-disabled") === "true").toBe(place < 0);
    await press("Too late", "radio");
    // Pressing a row only marks it; the owner hears nothing before Done.
    expect(onChange).not.toHaveBeenCalled();
    done().click();
    // Gives the sheet time to leave before the callback is expected.
    await settle(500);
    expect(onChange).toHaveBeenCalledExactlyOnceWith(data[0], 0);
  },
);
