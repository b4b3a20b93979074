import '@/globals';
