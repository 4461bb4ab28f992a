export interface TextRun {
  text: string;
  fontFamily?: string;
}

export interface TextBox {
  /** In parts where it changes its face. */
  text: string | readonly TextRun[];
  fontFamily?: string;
  fontSize: number;
  width: number;
  /** The line whose beginning is wanted, counted from 0. */
  line: number;
}

export interface TextMeasure {
  lineCount: number;
  /** Absent when the text ends before that line. */
  lineInfo?: { start: number };
}
