export interface Question {
  title: string;
  message?: string;
  /** "تایید" unless the caller has a better word. */
  confirm?: string;
  /** Without it there is only one button. */
  cancel?: string;
}

export interface Dialog {
  /** The system's own alert. False when the customer cancels or closes it. */
  ask(question: Question): Promise<boolean>;
}
