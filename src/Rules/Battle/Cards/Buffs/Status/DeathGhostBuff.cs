/*
 * Changes what happens to a dead player through the buff hooks: damage is retyped, mana set to
 * zero, slots stay silent and deck cards are limited. The count of cards isn't changed directly:
 * OnUseCard and OnTurnStart return a ModifyBuffDA, whose value reaches useCardCount through
 * ModifySelf.
 */
namespace ZarnGame;

/// <summary>A dead player who plays on: takes no damage, gains no mana and plays one deck card a turn.</summary>
public class DeathGhostBuff : AbilityBuffBase
{
    private const int CardsPerTurn = 1;

    /// <summary>Cards played from the deck this turn.</summary>
    private int useCardCount;

    public DeathGhostBuff()
    {
        buffType = EBuffType.DeathGhost;
        utilityType = EBuffUtilityType.Notify;
    }

    public override List<DisplayActionBase>? ConvertDamageData(DamageData damage, PlayerBase player)
    {
        damage.damageType = EDamageType.DamageOnDeath;
        return [];
    }

    public override bool AbleToTriggerGrid() => false;

    /// <summary>
    /// Changes the passed action itself, so the gain is still displayed, but as 0.
    /// </summary>
    public override List<DisplayActionBase>? OnGetMana(PlayerBase player, ModifyManaDA modifyManaData, BattleModel model)
    {
        modifyManaData.displayManaValue = 0;
        return [];
    }

    /// <summary>
    /// With a limit of 1, a count of 0 allows a card and a count of 1 refuses the next.
    /// </summary>
    public override bool CheckAbleToPlayCardFromDeck() => useCardCount < CardsPerTurn;

    public override List<DisplayActionBase>? OnUseCard(PlayerBase player, UsingCardInput input, BattleModel model, bool isFromDeck) =>
        isFromDeck ? [Count(useCardCount + 1)] : base.OnUseCard(player, input, model, isFromDeck);

    public override List<DisplayActionBase>? OnTurnStart(BattleModel model) => [Count(0)];

    /// <summary>
    /// Carries the new total, not a difference, so the same action can set the count back to 0.
    /// </summary>
    private ModifyBuffDA Count(int cards) => new(buffCarrier.ownerPlayer.playerIndex, buffId, [cards], this);

    public override void ModifySelf(List<float> value)
    {
        if (value.Count > 0) useCardCount = (int)value[0];
    }
}
