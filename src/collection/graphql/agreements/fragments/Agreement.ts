import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AgreementFragment } from "@/collection/graphql/generated";

/** A lease, a loan or a revenue agreement, with all that its kind has. */
export const AGREEMENT: TypedDocumentNode<AgreementFragment> = gql`
  fragment Agreement on AgreementFields {
    agreementSummary
    agreementType
    attachments {
      ...Attachment
    }
    creationDate
    displayId
    enterprise {
      id
      name
    }
    fields {
      acreage
      id
      landValuePerAcre
      landValueRate
      landValueTotal
      name
    }
    id
    maturityDate
    notes
    paymentSchedules {
      ...PaymentSchedule
    }
    startDate
    termLength
    termUnit
    ...Lease
    ...Loan
    ...Revenue
  }

  fragment Lease on LeaseAgreement {
    endYear
    landlord {
      addressLine1
      addressLine2
      city
      email
      firstName
      lastName
      organization
      phone
      postalCode
      state
    }
    startYear
    terms {
      ...BaseRentLeaseTerm
      ...CropShare
      ...ExpenseShareLeaseTerm
      ...YieldAdjustmentLeaseTerm
    }
  }

  fragment Loan on LoanAgreement {
    interestRate
    lenderName
    loanType
    originalBalance
    subType
  }

  fragment Revenue on RevenueAgreement {
    revenueSource
    subType
  }

  fragment BaseRentLeaseTerm on BaseRentLeaseTerm {
    amount
    baseRentRate
    id
    termType
  }

  fragment CropShare on YieldShareLeaseTerm {
    id
    tenantRevenueAllocation
    termType
  }

  fragment ExpenseShareLeaseTerm on ExpenseShareLeaseTerm {
    expenseCategory
    id
    tenantCostAllocation
    termType
  }

  fragment YieldAdjustmentLeaseTerm on YieldAdjustmentLeaseTerm {
    amount
    commodity {
      defaultYieldUnit
      id
    }
    id
    termType
    yieldTrigger
  }

  fragment PaymentSchedule on PaymentSchedule {
    amount
    amountRate
    endDate
    id
    paymentDay
    paymentInterval
    paymentMonth
    paymentPeriod
    startDate
  }

  fragment Attachment on FileAttachment {
    filepickerId
    id
    name
    url
  }
`;
