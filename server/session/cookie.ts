const name = "session";
const year = 31_536_000;

const attributes = "Path=/; HttpOnly; SameSite=Lax";

export const readCookie = (request: Request) => {
  const cookies = request.headers.get("Cookie")?.split(/;\s*/) ?? [];
  return cookies.find((cookie) => cookie.startsWith(`${name}=`))?.slice(name.length + 1);
};

export const sessionCookie = (token: string) => ({
  "Set-Cookie": `${name}=${token}; ${attributes}; Max-Age=${year}`,
});

export const noCookie = { "Set-Cookie": `${name}=; ${attributes}; Max-Age=0` };
