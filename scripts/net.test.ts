// @vitest-environment node
import { expect, it } from "vitest";
import { ownHeaders } from "./net";

it("keeps cookies and redirections of the app's hosts at this address", () => {
  expect(
    ownHeaders({
      "content-type": "text/html",
      location: "https://www.zarn.example/return?ok=1",
      "set-cookie": ["session=a=b; Path=/; Domain=.zarn.example; Secure; HttpOnly", "secure=1"],
    }),
  ).toEqual({
    "content-type": "text/html",
    location: "/net/www.zarn.example/return?ok=1",
    "set-cookie": ["session=a=b; HttpOnly; Path=/net", "secure=1; Path=/net"],
  });
});
