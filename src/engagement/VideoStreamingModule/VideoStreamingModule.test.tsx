import { screen } from "@testing-library/react";
import { useImperativeHandle } from "react";
import { expect, onTestFinished, test, vi } from "vitest";
import type { SecuredVideoProps } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { settle, show } from "../../../shell/testing/showScreen";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { modules } from "../modules";
import { VideoStreamingModule } from ".";

test("a video starts when it is reached and rests with its screen; scrolling leaves it alone", async () => {
  const [phone, navigator] = [fakePlatform(), fakeNavigator()];
  const heard: string[] = [];
  phone.views.SecuredVideo = ({ ref }: SecuredVideoProps) => {
    const hear = (what: string) => () => void heard.push(what);
    const others = { stop() {}, setFullscreen() {}, setVisibility() {}, startCasting() {} };
    useImperativeHandle(ref, () => ({ ...others, play: hear("play"), pause: hear("pause") }));
    return null;
  };
  const item = { url: "https://cdn.example/a.mp4" } as CmsModuleItem;
  const at = (isInScreenBounds: boolean) => (
    <VideoStreamingModule
      item={item}
      index={0}
      products={[]}
      navigator={navigator}
      isViewable={isInScreenBounds}
      isTrackable={false}
      isInScreenBounds={isInScreenBounds}
    />
  );
  const { rerender } = await show(at(false), { phone, navigator });
  expect(heard).toEqual([]);
  for (const isInView of [true, false, true, false]) rerender(at(isInView));
  expect(heard).toEqual(["play"]);
  navigator.disappear();
  expect(heard).toEqual(["play", "pause"]);
});

test.each([
  ["address", { url: "https://cdn.example/b.mp4" }],
  ["video at the same address", { videoId: 2 }],
])(
  "a page that answers again with another %s plays that, with a token that is renewed",
  async (_, change) => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const [phone, navigator] = [fakePlatform(), fakeNavigator()];
    phone.views.SecuredVideo = ({ config }: SecuredVideoProps) => <p>{config.playlist[0]?.file}</p>;
    const first = { url: "https://cdn.example/a.mp4", videoId: 1, isProtected: true };
    const at = (item: object) =>
      modules.videoStreamingModule({
        item,
        index: 0,
        products: [],
        navigator,
        isViewable: true,
        isTrackable: false,
        isInScreenBounds: true,
      });
    const { server, rerender } = await show(at(first), {
      phone,
      navigator,
      answers: { "club/token": { token: "t", tokenRefreshInterval: 60_000 } },
    });
    const next = { ...first, ...change };
    rerender(at(next));
    await settle(0);
    expect(screen.getByText(next.url)).toBeTruthy();
    expect(server.asked).toHaveLength(2);
    await settle(60_000);
    expect(server.asked).toHaveLength(3);
  },
);
