export interface TextBox {
  text: string;
  fontFamily?: string;
  fontSize: number;
  width: number;
  /** Of which line the beginning is wanted, counted from 0. */
  line: number;
}

export interface TextMeasure {
  lineCount: number;
  /** Absent when the text ends before that line. */
  lineInfo?: { start: number };
}
