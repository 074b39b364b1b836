import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";

const derive = promisify<string, Buffer, number, Buffer>(scrypt);

export const shortestPassword = 8;

export const hashPassword = async (password: string) => {
  const salt = randomBytes(16);
  const key = await derive(password, salt, 32);
  return `${salt.toString("base64")}.${key.toString("base64")}`;
};

/** Somebody without a password costs the same time, so that the time tells nothing. */
export const isPasswordOf = async (password: string, hash: string | null | undefined) => {
  const [salt = "", key = ""] = (hash ?? ".").split(".");
  const expected = Buffer.from(key, "base64");
  const given = await derive(password, Buffer.from(salt, "base64"), 32);
  return expected.length === given.length && timingSafeEqual(expected, given);
};
