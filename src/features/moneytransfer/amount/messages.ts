export const MESSAGES_CONFIG = {
  /** An internal message informs; any other must be acknowledged. */
  messageSource: { EXTERNAL: 'EXTERNAL', INTERNAL: 'INTERNAL' },
  messageShowMode: { IN_PAGE: 'IN_PAGE', MODAL_SHEET: 'MODAL_SHEET' },
  messageContentType: { HTML: 'HTML', PLAIN: 'PLAIN' },
} as const;
