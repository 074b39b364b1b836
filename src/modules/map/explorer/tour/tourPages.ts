/** What farmers have found in pictures of their fields. */
export const tourPages = [
  {
    image: "/images/imagery/tour/tour_1@2x.jpg",
    title: "Nitrogen Deficiency/Herbicide Overlap Injury",
    description:
      "Short curved streaks showed up beside the waterway. The farmer went to look, and traced them to turns where the crop was missing nitrogen.",
  },
  {
    image: "/images/imagery/tour/tour_2@2x.jpg",
    title: "Nitrogen Stress from Uneven Application",
    description:
      "The streaks across this field come back at regular distances: they match the places where the ammonia tanks were refilled. Uneven equipment, not the soil, had cost the yield.",
  },
  {
    image: "/images/imagery/tour/tour_3@2x.jpg",
    title: "Low Application Pressure",
    description:
      "Each pass begins with a pale patch. The driver had set off before the applicator reached its pressure, and the crop there yielded less.",
  },
  {
    image: "/images/imagery/tour/tour_4@2x.jpg",
    title: "Malfunctioning Planter Row",
    description:
      "Light vertical streaks run through the whole field. Two rows of a 24-row planter had not planted on every pass.",
  },
];
