namespace ZarnGame;

public class GodAngelNPC(AbstractZarnCardBase card, int aliveTurns, int priorityIndex)
    : GodNPCBase(EGodType.Angel, card, aliveTurns, priorityIndex);
