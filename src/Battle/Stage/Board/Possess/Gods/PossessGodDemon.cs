namespace ZarnGame;

public class PossessGodDemon : PossessGodBad;
