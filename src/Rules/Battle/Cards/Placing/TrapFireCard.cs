/*
 * Supplies FireAreaCard with a fire NPC that covers the card's area, and keeps fire off certain
 * slot effects.
 */
namespace ZarnGame;

public class TrapFireCard : FireAreaCard
{
    protected override NPCBase NewFire(UsingCardInput input) => new TrapFireNPC(
        Damage(EDamageSourceType.TrapFire, Scaled(cardLevelExcel!.param1), input), GetArea(), (int)cardLevelExcel.param2);

    private static readonly HashSet<Type> Fireproof =
        [typeof(MapSlotEffect_Portal), typeof(MapSlotEffect_RandomGods), typeof(MapSlotEffect_RandomTeleport)];

    /// <summary>
    /// Compares the exact type, so a subclass of a listed effect isn't fireproof; neither is null,
    /// a slot without an effect.
    /// </summary>
    internal static bool IsFireproof(MapSlotEffectBase? effect) => effect != null && Fireproof.Contains(effect.GetType());

    protected override bool CanBurn(MapSlotEffectBase? effect) => !IsFireproof(effect);
}
