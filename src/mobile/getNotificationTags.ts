/** The signed-in person, as far as push notifications need to know. */
export interface NotifiedUser {
  id: number;
  email: string;
  enterpriseId: number;
}

/** What the push service can choose receivers by. */
export const getNotificationTags = ({ id, email, enterpriseId }: NotifiedUser) => ({
  email,
  external_user_id: id,
  gz_user_id: id,
  user_enterprise_id: enterpriseId,
});
