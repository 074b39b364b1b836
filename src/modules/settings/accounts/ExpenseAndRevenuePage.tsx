/*
 * Shows the expense and revenue accounts as a page of their own, under the title it is given.
 */
import { Container, Header } from "@/components/ro-ru/page";
import { ExpenseAndRevenue } from "./ExpenseAndRevenue";

interface ExpenseAndRevenuePageProps {
  screenName: string;
}

export const ExpenseAndRevenuePage = ({ screenName }: ExpenseAndRevenuePageProps) => (
  <Container>
    <Header title={screenName} />
    <ExpenseAndRevenue />
  </Container>
);
