export { CollectorReportScreen as default } from '@/features/school/collector/collector-report-screen';
