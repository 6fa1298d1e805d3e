/*
 * Filters the bank's products, describes them for the list and turns a chosen one into the data
 * that the form works with, filling in defaults.
 */
import type { DepositData, DepositProduct } from '../types';
import { DEFAULT_RULES } from './defaultRules';

/** The bank may send the rate as a string, even "0". */
const rateOf = ({ interestRate }: DepositProduct) => Number(interestRate) || 0;

/**
 * A product without a sub-type counts as an empty string, so a list of real sub-types leaves it
 * out.
 */
export const filterDeposits = (products: DepositProduct[], subType: readonly string[]) =>
  subType.length === 0 ? products : products.filter(({ subAccountType = '' }) => subType.includes(subAccountType));

export const describeProduct = (product: DepositProduct) => {
  const rate = rateOf(product);
  return `${product.description ?? ''} (${rate ? `نرخ سود ${rate} درصد` : 'بدون سود'})`.trim();
};

/**
 * A missing fee stays undefined, as `fieldsOf` and `sourceTexts` treat 0 differently.
 */
export const depositDataOf = (product: DepositProduct): DepositData => ({
  id: product.id,
  title: product.title ?? '',
  accountType: product.accountType,
  subType: product.subAccountType,
  interestRate: rateOf(product),
  initialAmount: product.initialAmount ?? 0,
  wage: product.wage ?? undefined,
  rules: product.roles || DEFAULT_RULES,
});
