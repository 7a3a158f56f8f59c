import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CatalogService } from "../../catalog/CatalogService";
import { ScreenState } from "../../store/states";
import { StreamingService } from "../StreamingService";
import { VideoStream, type VideoStreamRow } from "./VideoStream";

const askToken = vi.spyOn(StreamingService, "getToken");
const askDocument = vi.spyOn(CatalogService, "getCMSPage");

const { LOADING, SUCCESS, ERROR } = ScreenState;
const refuse = (detail?: string) => ({ response: { status: 403, data: { detail } } });

beforeEach(() => {
  vi.useFakeTimers();
  askToken.mockReset().mockResolvedValue({ data: { token: "t" } } as never);
  askDocument.mockReset().mockResolvedValue({ data: { items: [{ url: "https://v/1" }] } } as never);
});
afterEach(() => {
  vi.useRealTimers();
});

async function open(row: VideoStreamRow) {
  const statuses: ScreenState[] = [];
  const stream = new VideoStream({ url: "https://v/0", ...row }, ({ status }) => statuses.push(status));
  await stream.getData();
  return { stream, statuses };
}

test.each<[VideoStreamRow, url: string]>([
  [{}, "https://v/0"],
  [{ isProtected: true, isExternal: true }, "https://v/0"],
  [{ isProtected: true, isExternal: true, jsonPath: "items[0].url" }, "https://v/1"],
  [{ isExternal: true, jsonPath: "items[7].url" }, ""],
  [{ jsonPath: "items[0].url" }, "https://v/0"],
])("%j plays %j", async (row, url) => {
  const { stream, statuses } = await open(row);
  expect(statuses).toEqual([LOADING, SUCCESS]);
  expect(stream.state.video.url).toBe(url);
  expect(askToken).toHaveBeenCalledTimes(row.isProtected ? 1 : 0);
  expect(askDocument).toHaveBeenCalledTimes(row.isExternal ? 1 : 0);
});

test.each([
  ['{"title":"Not here","subtitle":"Try at home","ctaType":"dismiss"}', "Not here", "Try at home", "dismiss"],
  ["not JSON", undefined, undefined, undefined],
  ["null", undefined, undefined, undefined],
  [undefined, undefined, undefined, undefined],
])("a token refused with %j leaves the document unread", async (detail, title, message, ctaType) => {
  askToken.mockRejectedValue(refuse(detail));
  const { stream } = await open({ isProtected: true, isExternal: true });
  expect(stream.state.status).toBe(ERROR);
  expect(stream.state.error).toEqual({ title, message, ctaType });
  expect(askDocument).not.toHaveBeenCalled();
});

test("the token is renewed unseen, as often as its answer says, until the stream ends", async () => {
  const { stream, statuses } = await open({ isProtected: true });
  askToken.mockResolvedValue({ data: { token: "t2", tokenRefreshInterval: 1000 } } as never);
  await vi.advanceTimersByTimeAsync(49_999);
  expect(askToken).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1001);
  expect(askToken).toHaveBeenCalledTimes(3);
  expect(stream.token).toBe("t2");
  expect(statuses).toEqual([LOADING, SUCCESS]);
  stream.end();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(askToken).toHaveBeenCalledTimes(3);
});

test("after a failure the next token brings the video back, with its document", async () => {
  askDocument.mockRejectedValueOnce(new Error("Gone"));
  const { stream } = await open({ isProtected: true, isExternal: true, jsonPath: "items[0].url" });
  expect(stream.state).toMatchObject({ status: ERROR, error: { title: "Gone" } });
  await vi.advanceTimersByTimeAsync(50_000);
  expect(stream.state).toMatchObject({ status: SUCCESS, video: { url: "https://v/1" } });
});

test("an answer that comes after the end starts nothing", async () => {
  const { stream, statuses } = await open({ isProtected: true });
  const late = stream.getData();
  stream.end();
  await late;
  expect(statuses).toEqual([LOADING, SUCCESS, LOADING]);
  expect(vi.getTimerCount()).toBe(0);
});
