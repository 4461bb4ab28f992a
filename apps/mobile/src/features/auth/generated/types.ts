/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type StoredUserQueryVariables = Exact<{ [key: string]: never; }>;


export type StoredUserQuery = { me: { id: number, created: string, currency: string, email: string, language: string, tax_rate: number | null, taxes_enabled: boolean, country: { code: string, name: string } | null } | null };
