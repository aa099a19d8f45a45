namespace ZarnGame;

public class GodFortuneNPC_Behav : NPCBehaviourBaseByType<GodFortuneNPC>;
