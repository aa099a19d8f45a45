namespace ZarnGame;

public class GodWealthNPC_Behav : NPCBehaviourBaseByType<GodWealthNPC>;
