namespace ZarnGame;

public class PossessGodSuperDemon : PossessGodBad;
