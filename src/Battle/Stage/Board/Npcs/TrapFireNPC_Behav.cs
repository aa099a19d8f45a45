namespace ZarnGame;

public class TrapFireNPC_Behav : NPCBehaviourBaseByType<TrapFireNPC>;
