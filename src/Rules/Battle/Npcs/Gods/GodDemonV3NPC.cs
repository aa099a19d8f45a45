namespace ZarnGame;

public class GodDemonV3NPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Demon, card, aliveTurns, priorityIndex);
