/** What people may do on the farm, from most to least, and how the groups of them are told. */
export const personRoles = [
  {
    role: "admin",
    title: "Admins",
    description:
      "Admins have full access to your entire Graindel Zuvu account, including the financial data you enter.",
    blankSlateText: "No admins",
    addText: "+ Add Admin",
  },
  {
    role: "manager",
    title: "Managers",
    description: "Managers have full access to everything except financial data.",
    blankSlateText: "No managers",
    addText: "+ Add Manager",
  },
  {
    role: "contributor",
    title: "Contributors",
    description:
      "Contributors can log in and record activities but cannot see financial data or edit other users.",
    blankSlateText: "No users",
    addText: "+ Add Contributor",
  },
  {
    role: "no_access",
    title: "No Access",
    description:
      "These people cannot view your Graindel Zuvu account. However, other users can still record activities for this person.",
    blankSlateText: "No no-access users",
    addText: "+ Add No Access",
  },
] as const;
