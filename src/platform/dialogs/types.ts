export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  /** Stands out from the others. Without one whatever cancels stands back. */
  isPreferred?: boolean;
}

export interface AlertOptions {
  title: string;
  message?: string;
  /** Whatever cancels stands last. Without any there is one that says "OK". */
  buttons?: DialogButton[];
}

export interface PromptOptions {
  title: string;
  message?: string;
}

export interface ActionSheetOptions {
  title?: string;
  message?: string;
  options: string[];
  cancelIndex?: number;
  destructiveIndexes?: number[];
}

export interface DateOptions {
  value: Date;
  minimum: Date;
  maximum: Date;
}
