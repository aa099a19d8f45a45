/*
 * Accepts only GodAngelNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodAngelNPC_Behav : NPCBehaviourBaseByType<GodAngelNPC>;
