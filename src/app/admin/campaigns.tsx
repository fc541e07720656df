export { CampaignsAdmin as default } from '@/admin/content/campaigns/campaigns-admin';
