namespace ZarnGame;

public class PossessGodWeak : PossessGodBad;
