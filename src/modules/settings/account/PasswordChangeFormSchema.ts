import { object, ref, string } from "yup";

/** Two passwords that are still missing are not the same. */
const orNone = (password: unknown) => password || null;

/** Of each field the first rule that is broken is told. */
export const PasswordChangeFormSchema = object({
  currentPassword: string().label("Current Password").required(),
  newPassword: string()
    .label("New Password")
    .notOneOf(
      [ref("currentPassword", { map: orNone })],
      "New Password can not be the same as the old password.",
    )
    .required()
    .min(8)
    .matches(/^(?=.*[a-z])(?=.*\d)/is, "New Password must contain at least 1 letter and 1 number"),
  passwordConfirm: string()
    .label("Retype Password")
    .oneOf([ref("newPassword")], "Passwords must match.")
    .required(),
});
