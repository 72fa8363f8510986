export interface PageProps {
  active: boolean;
}
