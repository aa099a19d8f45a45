namespace ZarnGame;

public class PossessGodDemonV2 : PossessGodBad;
