import '../src/ui/theme.css';
