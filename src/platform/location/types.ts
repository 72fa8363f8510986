export interface Place {
  city: string | null;
  isoCountryCode: string | null;
}
