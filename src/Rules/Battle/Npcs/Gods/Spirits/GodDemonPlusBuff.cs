/*
 * Act strikes the holder and, if their slot deck has a first card, adds the loss of that card.
 * MakeDamage supplies the record for both the strike and the description, so the two rest on the
 * same caster and source. ModifySelf raises the damage of the spirit already held.
 */
namespace ZarnGame;

/// <summary>Hurts its holder and takes the card they found last.</summary>
public class GodDemonPlusBuff : TurnEndGodBuffBase
{
    private int damageValue;

    public GodDemonPlusBuff(int casterIndex, int roundCount, int damageValue) : base(roundCount, casterIndex)
    {
        godKey = EGodType.DemonPlus;
        utilityType = EBuffUtilityType.NegativeSpirit;
        this.damageValue = damageValue;
    }

    /// <summary>
    /// Negative because it harms the holder: two rounds left give 2 * -60 / 3 = -40 points.
    /// </summary>
    protected override int PointsPerThreeRounds => -60;

    protected override List<DisplayActionBase> Act(PlayerBase holder)
    {
        var actions = Strike(holder.playerIndex, MakeDamage(holder.playerIndex));
        // The card is picked while the list is built and named by its controlIndex; with an empty
        // deck only the strike remains.
        if (holder.GetSlotDeckFirstCard() is { } card)
            actions.Add(new LoseCardDA(
                holder.playerIndex, card.controlIndex, ECardLoseType.AdvancedDemon, isFromSlotDeck: true, isFromBottom: false));
        return actions;
    }

    /// <summary>If the holder is also the caster, no player's attack applies to the damage.</summary>
    private DamageData MakeDamage(int holder) =>
        SpiritDamage.Demon(damageValue, holder == casterIndex ? -1 : casterIndex, EDamageSourceType.OtherDemon);

    public override void ModifySelf(List<float> value)
    {
        // Only a list of exactly one value counts, and its fraction is cut off: 10.9 adds 10.
        if (value is [var more]) damageValue += (int)more;
    }

    /// <summary>
    /// Without a player the holder counts as -1, so the caster normally stays in the damage shown.
    /// </summary>
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), ValueNow(MakeDamage(player?.playerIndex ?? -1), player, dataModel));
}
