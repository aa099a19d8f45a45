namespace ZarnGame;

public class GodPoorNPC_Behav : NPCBehaviourBaseByType<GodPoorNPC>;
