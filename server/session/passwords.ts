import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";
import { createTurns } from "../createTurns.ts";

const derive = promisify<string, Buffer, number, Buffer>(scrypt);

/** Each is hard work, on purpose, and Node has four hands for all work of that kind. */
const takeTurn = createTurns(2);

export const shortestPassword = 8;

export const hashPassword = async (password: string) => {
  const salt = randomBytes(16);
  const key = await takeTurn("", () => derive(password, salt, 32));
  return `${salt.toString("base64")}.${key.toString("base64")}`;
};

interface Attempt {
  email: string;
  password: string;
}

/** Somebody without a password costs the same time, so that the time tells nothing. */
export const isPasswordOf = async (
  { email, password }: Attempt,
  hash: string | null | undefined,
) => {
  const [salt = "", key = ""] = (hash ?? ".").split(".");
  const expected = Buffer.from(key, "base64");
  const given = await takeTurn(email, () => derive(password, Buffer.from(salt, "base64"), 32));
  return expected.length === given.length && timingSafeEqual(expected, given);
};
