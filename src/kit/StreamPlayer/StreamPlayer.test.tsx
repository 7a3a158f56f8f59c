/*
 * Drives `StreamPlayer` through a fake of the phone's player that notes each play and pause it is
 * told. `open` shows it on a screen; the tests then cover and uncover that screen or fire the
 * player's own events, and compare what was heard.
 */
import { act, screen } from "@testing-library/react";
import { createRef, useImperativeHandle } from "react";
import { Text } from "react-native";
import { expect, test } from "vitest";
import type { SecuredVideoProps } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { show } from "../../../shell/testing/showScreen";
import { StreamPlayer, type StreamPlayerHandle } from "./StreamPlayer";

async function open() {
  const phone = fakePlatform();
  const heard: string[] = [];
  let view = {} as SecuredVideoProps;
  phone.views.SecuredVideo = (props: SecuredVideoProps) => {
    // Keeps the props of the latest render, so that `tell` calls the handlers that are current.
    view = props;
    useImperativeHandle(props.ref, () => ({
      play: () => void heard.push("play"),
      pause: () => void heard.push("pause"),
      stop: () => undefined,
      // Reports back within the call, so `leaveFullScreen` has to read its answer before it calls
      // this.
      setFullscreen: (isFull) => props.onFullscreen?.(isFull),
      setVisibility: () => undefined,
      startCasting: () => undefined,
    }));
    return <div />;
  };
  const ref = createRef<StreamPlayerHandle>();
  const player = (key: string) => (
    <StreamPlayer key={key} ref={ref} config={{ playlist: [] }} loader={<Text>Loading</Text>} />
  );
  const shown = await show(player("first"), { phone });
  const tell = (what: "onReady" | "onFullscreen") => act(async () => view[what]?.(true));
  // Another key makes React unmount the first player and mount a new one in its place.
  return { ...shown, ref, heard, tell, replace: () => shown.rerender(player("second")) };
}

test("it rests while its screen is covered, but for one in full screen, which ends with its player", async () => {
  const { navigator, phone, ref, heard, tell, replace } = await open();
  navigator.disappear();
  navigator.appear();
  expect(heard).toEqual(["play", "pause", "play"]);
  await tell("onFullscreen");
  navigator.disappear();
  navigator.appear();
  // In full screen neither the pause nor the play gets through, so the count stays at three.
  expect(heard).toHaveLength(3);
  expect(ref.current?.leaveFullScreen()).toBe(true);
  await tell("onFullscreen");

  phone.application.lockOrientation.mockClear();
  replace();
  // The first player was still in full screen when it was unmounted, so its clean-up turns the
  // phone back to portrait.
  expect(phone.application.lockOrientation.mock.calls).toEqual([["portrait"]]);
  expect(ref.current?.leaveFullScreen()).toBe(false);
  navigator.disappear();
  expect(heard.slice(3)).toEqual(["play", "pause"]);
});

test("a player that is ready only after the customer has gone on is silent", async () => {
  const { navigator, heard, tell } = await open();
  expect(screen.getByText("Loading")).toBeTruthy();
  navigator.disappear();
  // Forgets the play on opening and the pause on leaving, so that only the answer to `onReady`
  // counts.
  heard.length = 0;
  await tell("onReady");
  expect(screen.queryByText("Loading")).toBeNull();
  expect(heard).toEqual(["pause"]);
});
