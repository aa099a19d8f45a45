namespace ZarnGame;

public class GodDemonNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Demon, card, aliveTurns, priorityIndex);
