namespace ZarnGame;

public class PossessGodPoor : PossessGodBad;
