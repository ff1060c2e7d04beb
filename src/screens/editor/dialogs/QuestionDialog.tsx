import { useState } from 'react';
import { HelpButton } from '../../../help/HelpButton';
import { helpTopics } from '../../../help/helpArticles';
import type { OpenQuestion } from '../../../project/questions';
import { dismissForGood } from '../../../settings/dismissed';
import { AlertDialog } from '../../../ui/AlertDialog';

/** Draws a question. Escape answers "no". */
export function QuestionDialog({ question: { title, help, text, warning, dismissible, buttons, answer } }: { question: OpenQuestion }) {
  const [isTicked, setTicked] = useState(false);
  return (
    <AlertDialog
      open
      title={title}
      help={help && <HelpButton {...help} slug={helpTopics[help.topic]} />}
      onClose={() => answer('no')}
      {...(dismissible && { checkbox: { label: "Don't show this again", checked: isTicked, onCheckedChange: setTicked } })}
      buttons={buttons.map(button => ({
        ...button,
        onClick: () => {
          if (isTicked && dismissible) dismissForGood(dismissible);
          answer(button.answer);
        },
      }))}
    >
      {withBold(text)}
      {warning && (
        <div className="mt-3 rounded-md border border-warning/50 bg-warning/10 p-3 text-ink">
          <b>{warning.title}</b>
          {'\n'}
          {warning.text}
        </div>
      )}
    </AlertDialog>
  );
}

/** Every second piece lies between the marks of `bold`. */
function withBold(text: string) {
  return text.split(/[\uE000\uE001]/).map((piece, index) => (index % 2 === 1 ? <b key={index}>{piece}</b> : piece));
}
