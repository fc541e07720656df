export { RateCardEditor as default } from '@/admin/content/materials/rate-card-editor';
