export const MESSAGES_CONFIG = {
  /** An "INTERNAL" message only informs. Any other has to be confirmed. */
  messageSource: { EXTERNAL: 'EXTERNAL', INTERNAL: 'INTERNAL' },
  messageShowMode: { IN_PAGE: 'IN_PAGE', MODAL_SHEET: 'MODAL_SHEET' },
  messageContentType: { HTML: 'HTML', PLAIN: 'PLAIN' },
} as const;
