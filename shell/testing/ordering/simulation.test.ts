/*
 * Plays many seeded lives for each kind of order and fails at the first with a fault, printing its
 * seed and log so that it can be played again.
 */
import { expect, test } from "vitest";
import { I18n } from "../../../src/i18n/I18n";
import { kinds } from "../../../src/ordering/kinds";
import { texts } from "../../../src/ordering/texts";
import { live } from "./life";
import { wires } from "./wires";

/** `FIRST=1000 LIVES=400 npx vitest run shell/testing/ordering` plays others. */
const { FIRST = "1", LIVES = "120" } = process.env;

test("every kind of order has a server in the simulation", () => {
  expect(Object.keys(wires).sort()).toEqual(Object.keys(kinds).sort());
});

test.each(Object.keys(wires))(
  "whatever gets lost on the way, %s are ordered once, and customers hear the truth",
  { timeout: 600_000 },
  async (name) => {
    I18n.configure(texts);
    // Both settings are strings, so they are made numbers before adding; by default seeds 1 to 120
    // are played.
    for (let seed = Number(FIRST); seed < Number(FIRST) + Number(LIVES); seed++) {
      const { faults, log } = await live(name, seed);
      if (faults.length > 0) expect.fail(`Life ${seed}\n${log.join("\n")}`);
    }
  },
);
