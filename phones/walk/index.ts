import { filterSheet } from './filter-sheet.ts';
import { portfolioChart } from './portfolio-chart.ts';
import type { Step } from './step.ts';
import { transactionForm } from './transaction-form.ts';
import { transactionList } from './transaction-list.ts';

/** In this order. Whatever is built adds a step of its own. */
export const STEPS: Step[] = [filterSheet, portfolioChart, transactionList, transactionForm];
