/**
 * Holds the sample people that the simulated providers offer for signing in. Each has a different
 * address, which the page uses as the key of the choice.
 */
export interface Person {
  email: string;
  first_name: string;
  last_name: string;
  purpose: string;
}

/** The accounts of the external providers. */
export const people: Person[] = [
  {
    email: 'social@example.com',
    first_name: 'Lea',
    last_name: 'Fischer',
    purpose: 'no password',
  },
  {
    email: 'demo@example.com',
    first_name: 'Clara',
    last_name: 'Brandt',
    purpose: 'has a password',
  },
  {
    email: 'newcomer@example.com',
    first_name: 'Noah',
    last_name: 'Berger',
    purpose: 'new here',
  },
];
