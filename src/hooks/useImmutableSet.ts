import { useState } from "react";

export interface ImmutableSet<Member> {
  clear: () => void;
  has: (member: Member) => boolean;
  items: () => Member[];
  /** Takes these members in place of the present ones. */
  reconstitute: (members: Member[]) => void;
  size: number;
  toggle: (member: Member) => void;
}

/** A set that is replaced, never changed, so that each change is drawn. */
export const useImmutableSet = <Member>(initialItems: Member[] = []): ImmutableSet<Member> => {
  const [members, setMembers] = useState(() => new Set(initialItems));
  return {
    clear: () => setMembers(new Set()),
    has: (member) => members.has(member),
    items: () => [...members],
    reconstitute: (values) => setMembers(new Set(values)),
    size: members.size,
    toggle: (member) => {
      const next = new Set(members);
      if (!next.delete(member)) next.add(member);
      setMembers(next);
    },
  };
};
