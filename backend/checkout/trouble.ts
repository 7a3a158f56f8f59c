import { type BackendAnswer, badRequest, type Call, json, type Routes, readFields } from "../http";
import { perVisitor } from "../visits";

/**
 * What goes wrong with the next order: "answer" places it and loses the answer, "request" loses the order itself,
 * "late" places it when the app has long stopped waiting.
 */
const troubles = ["answer", "request", "late"] as const;
type Trouble = (typeof troubles)[number];

const next = perVisitor((): { trouble?: Trouble } => ({}));

const LATE = 20_000;

const brokenGateway: BackendAnswer = {
  status: 504,
  headers: { "content-type": "text/html; charset=utf-8" },
  body: "<html><title>Gateway time-out</title></html>",
};

/** Lets an order meet the trouble that waits for it. */
export const troubled =
  (place: (call: Call) => BackendAnswer) =>
  async (call: Call): Promise<BackendAnswer> => {
    const waiting = next(call);
    const { trouble } = waiting;
    waiting.trouble = undefined;
    if (trouble === "request") return brokenGateway;
    if (trouble === "late") await new Promise((resolve) => setTimeout(resolve, LATE));
    const answer = place(call);
    return trouble === "answer" ? brokenGateway : answer;
  };

export const routes: Routes = {
  "POST /trouble": (call) => {
    const trouble = troubles.find((one) => one === readFields(call).order);
    if (!trouble) throw badRequest();
    next(call).trouble = trouble;
    return json({});
  },
};
