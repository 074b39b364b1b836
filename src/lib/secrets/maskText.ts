const mask = "***";
const secretName = String.raw`[\w.-]*(?:password|passwd|token|secret|key|authorization|cookie)[\w.-]*`;

const jsonMember = new RegExp(String.raw`("${secretName}"\s*:\s*)"(?:[^"\\]|\\.)*"`, "gi");
const formMember = new RegExp(String.raw`(^|[?&#\s])(${secretName}=)[^&#\s"']+`, "gi");
const resetToken = /(password\/reset\/)[^/?#\s"']+/gi;

/** The text without the secrets that JSON, form data and one-time addresses may carry in it. */
export const maskText = (text: string): string =>
  text
    .replace(resetToken, "$1:token")
    .replace(jsonMember, `$1"${mask}"`)
    .replace(formMember, `$1$2${mask}`);
