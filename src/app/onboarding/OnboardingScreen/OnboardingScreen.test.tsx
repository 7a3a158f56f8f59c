/*
 * Takes a new customer through the welcome on a fake phone, up to the restart that follows the
 * choice of a country. The fake video draws nothing but keeps its props, so a test can end the
 * intro by hand and go on to the countries. What was stored is then read from the fake phone.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import { providePlatform, type VideoProps } from "../../../../platform";
import { type FakePlatform, fakePlatform } from "../../../../shell/testing/fakes";
import { I18n } from "../../../i18n/I18n";
import { texts } from "../../texts";
import { OnboardingControl } from "../OnboardingControl";
import { OnboardingScreen } from "./OnboardingScreen";

let phone: FakePlatform;
/**
 * Stays undefined until the intro is rendered, which is what `showCountries` waits for.
 */
let video: VideoProps | undefined;

async function showCountries(language: string) {
  // Set before rendering, because the screen prepares the language as soon as it is mounted.
  phone.deviceInfo.languages = [language];
  render(<OnboardingScreen />);
  await waitFor(() => expect(video).toBeDefined());
  act(() => video?.onEnd?.());
}

beforeEach(() => {
  phone = fakePlatform();
  video = undefined;
  phone.views.Video = (props) => {
    video = props;
    return null;
  };
  providePlatform(phone);
  I18n.configure(...texts);
});

// The second phone speaks a language that the shop doesn't have, and gets English.
test.each([
  ["ar-AE", "الإمارات", "ar-ae"],
  ["fr-FR", "Egypt", "en-eg"],
])("a new customer whose phone speaks %s shops in %s", async (language, country, locale) => {
  await showCountries(language);
  // Looked up at the moment of the restart, because the welcome has to be on record by then and
  // not some time later.
  phone.application.restart.mockImplementationOnce(() =>
    expect(phone.storage.items.get("@ZarnAppStore:isOnboardingCompleted")).toBe("YES"),
  );
  const button = screen.getByRole("button", { name: new RegExp(country) });
  fireEvent.click(button);
  // The second press must go nowhere: one restart is expected, not two.
  fireEvent.click(button);
  await waitFor(() => expect(phone.application.restart).toHaveBeenCalledTimes(1));
  expect([...phone.preferences.items.values()]).toEqual([locale]);
});

test("a choice that can't be stored can be made again", async () => {
  await showCountries("en");
  // Fails only once, and the button has to be enabled again afterwards.
  phone.preferences.setItem.mockRejectedValueOnce(new Error("full"));
  fireEvent.click(screen.getByRole("button", { name: /Saudi/ }));
  await waitFor(() => expect(phone.preferences.setItem).toHaveBeenCalled());
  await waitFor(() => expect(screen.getByRole("button", { name: /Saudi/ }).ariaDisabled).not.toBe("true"));
  expect(phone.application.restart).not.toHaveBeenCalled();
});

test("without storage the customer counts as new", async () => {
  // A failed read is answered with false instead of an error.
  phone.storage.getItem.mockRejectedValueOnce(new Error("broken"));
  expect(await OnboardingControl.isOnboardingCompleted()).toBe(false);
});
