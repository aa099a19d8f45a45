namespace ZarnGame;

public class BananaNPC_Behav : NPCBehaviourBaseByType<BananaNPC>;
