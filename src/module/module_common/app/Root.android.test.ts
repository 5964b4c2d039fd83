import './Root.test';
