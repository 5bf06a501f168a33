/** What the patient asked their GP for. Dates are ISO 8601 texts. */
export interface RepeatRequest {
  requestId: string;
  noOfItems: number;
  created: string;
  processed?: string | null;
  completed?: string | null;
  /** These two come with a single request only. */
  items?: {id: string; description: string}[];
  note?: string | null;
}
