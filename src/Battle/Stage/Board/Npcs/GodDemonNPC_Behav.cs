namespace ZarnGame;

public class GodDemonNPC_Behav : NPCBehaviourBaseByType<GodDemonNPC>;
