namespace ZarnGame;

public class TrapFireModifyNPC_Behav : NPCBehaviourBaseByType<TrapFireModifyNPC>;
