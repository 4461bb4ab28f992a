export { useDashboards } from './use-dashboards';
