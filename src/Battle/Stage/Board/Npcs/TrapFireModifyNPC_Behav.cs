/*
 * Accepts only TrapFireModifyNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class TrapFireModifyNPC_Behav : NPCBehaviourBaseByType<TrapFireModifyNPC>;
