export interface Question {
  title: string;
  message?: string;
  /** The label of the button that confirms, "تایید" by default. */
  confirm?: string;
  /** The label of the button that cancels. Without a label, there is no such button. */
  cancel?: string;
}

export interface Dialog {
  /** The system's own alert. False when the customer cancels or closes it. */
  ask(question: Question): Promise<boolean>;
}
