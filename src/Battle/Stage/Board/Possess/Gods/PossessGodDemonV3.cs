namespace ZarnGame;

public class PossessGodDemonV3 : PossessGodBad;
