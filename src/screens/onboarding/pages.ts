/** What each page is given. */
export interface PageProps {
  /** It is the page that the person looks at. */
  active: boolean;
}
