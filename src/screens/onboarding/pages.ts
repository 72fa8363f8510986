/** What each page is given. */
export interface PageProps {
  /** Whether this is the visible page. */
  active: boolean;
}
