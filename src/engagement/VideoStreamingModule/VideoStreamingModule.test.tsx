import { useImperativeHandle } from "react";
import { expect, test } from "vitest";
import type { SecuredVideoProps } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { show } from "../../../shell/testing/showScreen";
import type { CmsModuleItem } from "../../cms/CmsPage";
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
