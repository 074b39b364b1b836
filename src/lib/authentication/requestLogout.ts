export const requestLogout = (): Promise<Response> => fetch("/v2.0/users/logout");
