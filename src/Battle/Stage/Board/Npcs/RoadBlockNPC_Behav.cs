namespace ZarnGame;

public class RoadBlockNPC_Behav : NPCBehaviourBaseByType<RoadBlockNPC>;
