namespace ZarnGame;

public class GodAngelNPC_Behav : NPCBehaviourBaseByType<GodAngelNPC>;
