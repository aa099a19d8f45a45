namespace ZarnGame;

public class GodFortuneNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Fortune, card, aliveTurns, priorityIndex);
