namespace ZarnGame;

public class TrapFreezeNPC_Behav : NPCBehaviourBaseByType<TrapFreezeNPC>;
