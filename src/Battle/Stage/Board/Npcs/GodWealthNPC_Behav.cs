/*
 * Accepts only GodWealthNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodWealthNPC_Behav : NPCBehaviourBaseByType<GodWealthNPC>;
