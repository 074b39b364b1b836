let sender: number | undefined;

/** The person who signed in on this page: what it sends is meant for that person's farm alone. */
export const getSender = (): number | undefined => sender;

/** Another tab may sign somebody else in; the page still shows the first person's records. */
export const rememberSender = (id: number): void => {
  sender ??= id;
};

export const forgetSender = (): void => {
  sender = undefined;
};
