import { clsx } from 'clsx';
import { Check, Circle, Eye, EyeOff } from 'lucide-react';
import { IconButton } from '../ui/IconButton';
import { TextField, type TextFieldProps } from '../ui/TextField';

interface PasswordFieldProps extends TextFieldProps {
  isShown: boolean;
  onToggle: () => void;
}

export function PasswordField({ isShown, onToggle, ...field }: PasswordFieldProps) {
  const Icon = isShown ? EyeOff : Eye;
  return (
    <div className="relative [&_input]:pr-8">
      <TextField type={isShown ? 'text' : 'password'} {...field} />
      <IconButton label={isShown ? 'Hide passwords' : 'Show passwords'} size="sm" tabIndex={-1} className="absolute right-0.5 bottom-0.5" onClick={onToggle}>
        <Icon />
      </IconButton>
    </div>
  );
}

const rules: [text: string, rule: RegExp][] = [
  ['At least 8 characters', /^.{8,}$/s],
  ['Use a number', /[0-9]/],
  ['Use a lowercase letter', /[a-z]/],
  ['Use an uppercase letter', /[A-Z]/],
  ['Use a symbol', /[^A-Za-z0-9]/],
];

/** Shows the way; what counts is the service's own rule. */
export function PasswordRules({ password }: { password: string }) {
  return (
    <ul className="grid grid-cols-2 gap-x-3 gap-y-0.5 text-sm">
      {rules.map(([text, rule]) => {
        const isMet = rule.test(password);
        const Icon = isMet ? Check : Circle;
        return (
          <li key={text} className={clsx('flex items-center gap-1.5', isMet ? 'text-success' : 'text-muted')}>
            <Icon className={isMet ? 'size-3.5' : 'size-3.5 scale-50'} /> {text}
          </li>
        );
      })}
    </ul>
  );
}
